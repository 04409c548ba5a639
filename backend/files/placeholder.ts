/** Stands in for a picture until it is drawn. */
export const placeholder = `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="600" viewBox="0 0 800 600">
<rect width="800" height="600" fill="#F8DDA4"/><ellipse cx="400" cy="330" rx="210" ry="120" fill="#CC7A24"/>
<ellipse cx="400" cy="310" rx="210" ry="115" fill="#E09A4A"/></svg>`;
