import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {CompanyVatInfo, CustomerAddress} from '@/models/customer';
import {withCommaLetters} from '@/utils/text';
import {isValidateCompanyRegNo} from '@/utils/validators';

import {readRegions} from '../../stores/useRegions';
import {findRegisteredPlace, regionsWithCode} from '../places/findPlace';
import {readCities} from '../places/useCities';

/** The register's data as values of the form. */
export type RegisteredCompany = Pick<
  CustomerAddress,
  'company_fiscal_code' | 'company' | 'company_reg_no' | 'street' | 'region' | 'city'
>;

/** Finds the register's county and locality in the shop's lists. */
async function findPlaces({region: county, city: locality}: CompanyVatInfo, filterRegions?: string[]) {
  try {
    const region = findRegisteredPlace(regionsWithCode(await readRegions(), filterRegions), county);
    const city = region && findRegisteredPlace(await readCities(region), locality);
    return {region: region?.name, city: city?.name};
  } catch {
    return {};
  }
}

/** Looks a company up by its fiscal code: null when no company has the code, undefined when the request fails. */
export async function readCompany(
  fiscalCode: string,
  filterRegions?: string[],
): Promise<RegisteredCompany | null | undefined> {
  const {data} = await orvikAxiosInstance.get<{data?: CompanyVatInfo}>(
    pathOf`/customer-management/customer/validate-company-vat/${fiscalCode}?info=true`,
  );
  const info = data.data;
  if (!info?.is_valid) {
    return info && null;
  }
  return {
    company_fiscal_code: info.company_fiscal_code || fiscalCode,
    company: info.company,
    company_reg_no: isValidateCompanyRegNo(info.company_reg_no) ? info.company_reg_no : undefined,
    street: withCommaLetters(info.street ?? ''),
    ...(await findPlaces(info, filterRegions)),
  };
}
