import {createContext} from 'react';

/**
 * What the buttons inside belong to, such as a product in a list. Screen readers say it after each button's own label,
 * so that the many "Adauga in cos" of a page differ: "Adauga in cos, Televizor LED".
 */
export const Subject = createContext<string | undefined>(undefined);
