const drawing = (content: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64">${content}</svg>`)}`;

/** Pictures of products without a file or a server. */
export const groceries = {
  apple: drawing(
    '<path d="M32 20c-5-5-20-5-20 12 0 14 9 24 15 24 3 0 3-1 5-1s2 1 5 1c6 0 15-10 15-24 0-17-15-17-20-12z" fill="#D9363E"/><path d="M32 20c0-5 1-9 4-13" fill="none" stroke="#6B4423" stroke-width="3" stroke-linecap="round"/><path d="M35 14c3-6 9-7 14-6-1 6-8 9-14 6z" fill="#57B364"/><path d="M18 32c0-5 3-8 6-8" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity=".5"/>',
  ),
  milk: drawing(
    '<path d="M18 24l8-12h14l8 12v34H18z" fill="#E9F3FB"/><path d="M26 5h14v7H26z" fill="#2E7CC3"/><path d="M18 32h30v16H18z" fill="#2E7CC3"/><path d="M24 40c4-5 8 5 12 0s6-1 6-1" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round"/><path d="M40 12l8 12v34h-6V24z" fill="#BCD6EC" opacity=".6"/>',
  ),
  bread: drawing(
    '<path d="M8 24c0-8 7-11 24-11s24 3 24 11c0 4-3 6-4 7v18a4 4 0 0 1-4 4H16a4 4 0 0 1-4-4V31c-1-1-4-3-4-7z" fill="#C07A35"/><path d="M13 24c0-5 5-7 19-7s19 2 19 7c0 3-3 4-3 6v17a2 2 0 0 1-2 2H18a2 2 0 0 1-2-2V30c0-2-3-3-3-6z" fill="#F4D6A3"/>',
  ),
};
