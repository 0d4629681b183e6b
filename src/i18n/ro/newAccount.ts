/*
 * Romanian texts that confirm a new account and list its benefits.
 */
import {brandWord, webDomain} from '../editionWords';

/**
 * The title takes the edition's brand, while `benefitsTitle` takes its web domain; with no domain
 * in the settings that heading ends after "contului ".
 */
export const newAccount = {
  title: `Noul tau cont la ${brandWord}`,
  info: 'Contul tau a fost creat. In scurt timp vrei primi un e-mail cu informatii despre setarea parolei. Alege-ti parola dorita si gata! Ai acces la contul tau.',
  benefitsTitle: `Beneficiile contului ${webDomain}`,
  benefitOne: 'Reduci timpul de finalizare a comenzii prin salvarea datelor de facturare, livrare si plata',
  benefitTwo: 'Verifici situatia comenzilor tale.',
  benefitThree: 'Salvezi produse in lista de favorite si faci lista de cumparaturi.',
  benefitFour: 'Setezi alerte de stoc.',
} as const;
