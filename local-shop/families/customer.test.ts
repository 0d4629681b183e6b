import {buildServer} from '../server';
import {TestShopper} from '../testShopper';
import {SMS_CODE} from '../world/accounts/SmsCodes';
import {PASSWORD} from '../world/people/people';

describe('signing in', () => {
  it('answers with a token, or with a code request for a second factor', async () => {
    const shopper = new TestShopper(buildServer());
    const login = (email: string, password = PASSWORD) =>
      shopper.post('/v2/customer-management/customer/login', {email, password});
    expect((await login('ana@example.com', 'gresita')).status).toBe(400);
    expect((await login('ana@example.com')).body.token).toEqual(expect.any(String));

    const {customer: request, token} = (await login('sms@example.com')).body;
    expect(token).toBeUndefined();
    const check = (sent_code: string) =>
      shopper.put(`/customer-management/sms-code/${request.id}/validate`, {
        sent_code,
        telephone: request.telephone,
      });
    expect(await check('000000')).toMatchObject({
      status: 400,
      body: {message: expect.stringContaining('Codul')},
    });
    shopper.customerToken = (await check(SMS_CODE)).body.data.token;
    expect((await shopper.get('/customer-management/customer')).body.customer.email).toBe('sms@example.com');
  });
});
