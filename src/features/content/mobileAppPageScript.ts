/** Hides what the shop's pages keep for browsers, and keeps their links and forms in the same view. */
export const MOBILE_APP_PAGE_SCRIPT = `
document.querySelectorAll('.is-hidden-in-mobile-app').forEach(element => { element.style.display = 'none'; });
document.querySelectorAll('a[target="_blank"]').forEach(link => link.removeAttribute('target'));
document.querySelectorAll('form[target="_blank"]').forEach(form => form.removeAttribute('target'));
`;
