// Stands in for the app's build settings when a script draws.
export const isKeldaEdition = process.env.EDITION === 'keldaro';
