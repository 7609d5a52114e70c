/** The web link that opens a screen of a package. */
export const screenLink = (moduleId: string, screen: string) =>
  `https://shop.example.com/?moduleId=${moduleId}&screenId=${encodeURIComponent(screen)}`;
