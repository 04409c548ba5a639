/** A packaged-size drawing in place of a photo, so that the gallery needs no server. */
const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 300">
<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#f3b562"/><stop offset="1" stop-color="#c8553d"/></linearGradient></defs>
<rect width="400" height="300" fill="url(#sky)"/><circle cx="280" cy="110" r="42" fill="#fff1d0"/>
<path d="M0 210 110 120l70 60 60-40 160 100v60H0z" fill="#588b8b"/><path d="M0 250q100-50 200 0t200-10v60H0z" fill="#2d4a4a"/></svg>`;

export const samplePicture = { uri: `data:image/svg+xml,${encodeURIComponent(drawing)}` };
