// The SDKs of outside services need a device. Tests use the browser versions, which record their calls in
// `globalThis.platformCalls`.

jest.mock('@/platform/analyticsSdk', () => jest.requireActual('@/platform/analyticsSdk/index.web'));
jest.mock('@/platform/cardPayment', () => jest.requireActual('@/platform/cardPayment/index.web'));
jest.mock('@/platform/consent', () => jest.requireActual('@/platform/consent/index.web'));
jest.mock('@/platform/crashReporter', () => jest.requireActual('@/platform/crashReporter/index.web'));
jest.mock('@/platform/permissions', () => jest.requireActual('@/platform/permissions/index.web'));
jest.mock('@/platform/pushSdk', () => jest.requireActual('@/platform/pushSdk/index.web'));
jest.mock('@/platform/socialSdk', () => jest.requireActual('@/platform/socialSdk/index.web'));

jest.mock('@/platform/video', () => ({Video: 'Video'}));
jest.mock('@/platform/webView', () => ({WebView: 'WebView'}));
