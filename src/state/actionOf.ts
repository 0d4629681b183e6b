/** Any action that the creators of a module make. */
export type ActionOf<Creators> = {
  [Name in keyof Creators]: Creators[Name] extends (...values: never[]) => infer Action ? Action : never;
}[keyof Creators];
