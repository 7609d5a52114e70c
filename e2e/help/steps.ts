export const linkTo = (screen: string) => `https://shop.example.com/?moduleId=module-profile&screenId=${screen}`;
