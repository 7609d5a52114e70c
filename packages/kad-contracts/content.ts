export interface MarkdownDocument {
  Item?: { sections?: { components?: { data?: string }[] }[] }[];
}
