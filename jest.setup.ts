import './src/testing/nativeMocks';
