/**
 * Romanian texts about biometric login. `saveCardInfo_info1` to `saveCardInfo_info3` are pieces of
 * one sentence and make sense only in that order.
 */
export const biometricScreen = {
  titleScreen: 'Autentificare biometrica',
  textToggle: 'Permite autentificarea biometrica',
  textCardToggle: 'Acces la sectiunea',
  saveCard: 'Carduri salvate',
  subtitle: 'Autentificare suplimentara',
  saveCardInfo_info1: 'La accesarea sectiunii',
  saveCardInfo_info2: 'Carduri de credit salvate',
  saveCardInfo_info3: 'telefonul va cere autentificarea biometrica.',
  notAvailable: 'Autentificarea biometrica nu este disponibila pe acest telefon',
} as const;
