/** The union of all actions of a module with action creators. */
export type ActionOf<Creators> = {
  [Name in keyof Creators]: Creators[Name] extends (...values: never[]) => infer Action ? Action : never;
}[keyof Creators];
