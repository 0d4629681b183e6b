import {restrictFontMultiplierRange} from './fontScaling';

// The layouts are drawn for one size of text, whatever the system's. The app's entry imports this file first:
// a module that has already taken Text from React Native keeps the one that grows.
restrictFontMultiplierRange();
restrictFontMultiplierRange(true);
