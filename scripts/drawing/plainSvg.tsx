// Stands in for react-native-svg when a script draws: the same names, as plain SVG elements.
import {createElement, type ReactNode} from 'react';

/**
 * `style` is taken out before the other props reach the DOM element: React Native allows arrays of
 * styles, which React DOM refuses.
 */
const element = (tag: string) =>
  function PlainElement({children, style: _style, ...props}: {children?: ReactNode; style?: unknown}) {
    // The root element names the SVG namespace, which markup needs to be read as a drawing outside
    // an HTML page.
    const namespace = tag === 'svg' ? {xmlns: 'http://www.w3.org/2000/svg'} : {};
    return createElement(tag, {...namespace, ...props}, children);
  };

export const Circle = element('circle');
export const ClipPath = element('clipPath');
export const Defs = element('defs');
export const Ellipse = element('ellipse');
export const G = element('g');
export const Line = element('line');
export const LinearGradient = element('linearGradient');
export const Path = element('path');
export const Rect = element('rect');
export const Stop = element('stop');
export default element('svg');
