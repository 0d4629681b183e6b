/**
 * Romanian texts that ask for an app update, with one description for advice and one for a must.
 * `button_1` updates, `button_2` puts it off.
 */
export const forceUpdate = {
  title: 'Actualizeaza-ti aplicatia',
  descriptionRecommendedUpdate:
    'Pentru a te bucura de o experienta mai buna de shopping, iti recomandam sa faci update la ultima versiune.',
  descriptionForceUpdate:
    'Am imbunatatit semnificativ aplicatia noastra, pentru a continua navigarea este necesar un update al aplicatiei.',
  button_2: 'Nu acum',
  button_1: 'Actualizeaza',
} as const;
