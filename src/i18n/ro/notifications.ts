/**
 * Romanian texts for an empty list of notifications.
 */
export const notifications = {
  emptyList: {
    title: 'Nu exista notificari',
    button: 'Inapoi la cumparaturi',
  },
} as const;
