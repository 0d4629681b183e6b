/**
 * Romanian texts for switching notifications on; the error points to the phone's settings.
 */
export const notificationsSettingsScreen = {
  title: 'Notificari active',
  button: 'Setari',
  errorMessage: 'Te rugam sa activezi mai intai notificarile din setarile telefonului.',
} as const;
