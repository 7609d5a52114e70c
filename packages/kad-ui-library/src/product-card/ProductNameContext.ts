import { createContext } from 'react';

/** The name of the card's product, for the labels of the controls on it. */
export const ProductNameContext = createContext<string | undefined>(undefined);
