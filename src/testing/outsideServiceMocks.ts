// The outside services' own modules live on devices only. Tests get the browser's side of each
// facility, which notes its calls in `globalThis.platformCalls`.

jest.mock('@/platform/analyticsSdk', () => jest.requireActual('@/platform/analyticsSdk/index.web'));
jest.mock('@/platform/consent', () => jest.requireActual('@/platform/consent/index.web'));
jest.mock('@/platform/crashReporter', () => jest.requireActual('@/platform/crashReporter/index.web'));
jest.mock('@/platform/permissions', () => jest.requireActual('@/platform/permissions/index.web'));
jest.mock('@/platform/pushSdk', () => jest.requireActual('@/platform/pushSdk/index.web'));
jest.mock('@/platform/socialSdk', () => jest.requireActual('@/platform/socialSdk/index.web'));

jest.mock('@/platform/video', () => ({Video: 'Video'}));
jest.mock('@/platform/webView', () => ({WebView: 'WebView'}));
