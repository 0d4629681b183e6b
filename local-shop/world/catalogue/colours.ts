/** Names of colours, as products carry them, and what they look like in a picture. */
export const colours: Record<string, {label: string; paint: string}> = {
  negru: {label: 'Negru', paint: '#23262b'},
  alb: {label: 'Alb', paint: '#f3f4f6'},
  gri: {label: 'Gri', paint: '#8b929c'},
  argintiu: {label: 'Argintiu', paint: '#c9ced6'},
  inox: {label: 'Inox', paint: '#b4bac2'},
  albastru: {label: 'Albastru', paint: '#3867b0'},
  verde: {label: 'Verde', paint: '#4d7c5f'},
  rosu: {label: 'Roșu', paint: '#c8353f'},
  roz: {label: 'Roz', paint: '#e9a8b5'},
  mov: {label: 'Mov', paint: '#8a78c2'},
  auriu: {label: 'Auriu', paint: '#d9bd8b'},
  bej: {label: 'Bej', paint: '#dccbb2'},
  stejar: {label: 'Stejar', paint: '#b98d5b'},
  nuc: {label: 'Nuc', paint: '#6f4a2f'},
  portocaliu: {label: 'Portocaliu', paint: '#ee7f33'},
};
