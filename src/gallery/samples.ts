const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120">
  <rect width="120" height="120" fill="#fff"/>
  <rect x="36" y="14" width="48" height="92" rx="8" fill="#252424"/>
  <rect x="40" y="22" width="40" height="72" fill="#51C2EE"/>
</svg>`;

/** A picture that doesn't need the local shop. */
export const samplePicture = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
