// A claim names its pictures by address, so the examples' drawings are data addresses.

const picture = (shapes: string) =>
  `data:image/svg+xml;base64,${btoa(`<svg xmlns="http://www.w3.org/2000/svg" width="192" height="192" viewBox="0 0 48 48">${shapes}</svg>`)}`;

const SHADOW = '<ellipse cx="24" cy="44" rx="17" ry="2" fill="#161C23" opacity=".12"/>';

export const carton = (colour: string) =>
  picture(`${SHADOW}
    <path d="M5 16l4-4h34l-4 4z" fill="#ECF0F4"/><path d="M39 16l4-4v27l-4 4z" fill="#C4CDD5"/>
    <path d="M5 16h34v27H5z" fill="#F4F6F8"/><path d="M5 16h34v9H5z" fill="${colour}"/>
    <path d="M9 20.5h14" stroke="#fff" stroke-width="2" stroke-linecap="round"/>
    <path d="M9 31h11M9 36h7" stroke="#919EAB" stroke-width="1.5" stroke-linecap="round"/>
    <path d="M28 37l6-6" stroke="${colour}" stroke-width="5" stroke-linecap="round"/>`);

export const bottle = (colour: string) =>
  picture(`${SHADOW}
    <path d="M19 11h10v3q6 2 6 7v20q0 3-3 3H16q-3 0-3-3V21q0-5 6-7z" fill="#8A5A2B"/>
    <rect x="17.5" y="4" width="13" height="8" rx="1.5" fill="#DFE3E8"/>
    <path d="M13 23h22v16H13z" fill="#F4F6F8"/><path d="M13 23h22v6H13z" fill="${colour}"/>
    <path d="M17 33h14M17 36h8" stroke="#919EAB" stroke-width="1.2" stroke-linecap="round"/>`);

export const sunriseLogo = picture(`<circle cx="24" cy="24" r="24" fill="#14407A"/>
  <path d="M14 30a10 10 0 0 1 20 0z" fill="#FFDC82"/>
  <path d="M24 11v4M12 16l3 3M36 16l-3 3M10 34h28" stroke="#fff" stroke-width="2.4" stroke-linecap="round"/>`);

export const leafLogo = picture(`<circle cx="24" cy="24" r="24" fill="#6B2D5C"/>
  <path d="M14 33C12 19 21 13 35 13c0 14-6 22-21 20" fill="#fff"/>
  <path d="M12 36l15-15" stroke="#F18070" stroke-width="2.4" stroke-linecap="round"/>`);
