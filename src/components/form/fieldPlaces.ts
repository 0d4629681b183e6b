import {createContext, use} from 'react';
import type {View} from 'react-native';

/** What can be scrolled to: a field's input or the part of it that is pressed. */
export type FieldPlace = Pick<View, 'focus'> & {getBoundingClientRect?: () => {top: number}};

/** The fields of the `FormScrollView` around them, by name. */
export const FieldPlacesContext = createContext<Map<string, FieldPlace> | undefined>(undefined);

/** The ref by which a `FormScrollView` finds a field. */
export function useFieldPlace(name: string) {
  const places = use(FieldPlacesContext);
  return (place: FieldPlace | null) => {
    if (place) {
      places?.set(name, place);
    } else {
      places?.delete(name);
    }
  };
}
