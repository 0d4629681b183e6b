import {TextEncoder} from 'node:util';

// Import this first in tests of the browser version: what browsers have and the tests' browser lacks.
globalThis.matchMedia ??= () => ({matches: false}) as MediaQueryList;
globalThis.TextEncoder ??= TextEncoder as never;
