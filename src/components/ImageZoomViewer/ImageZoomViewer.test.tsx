import {render, screen} from '@testing-library/react-native';

import {LightTheme} from '@/testing/LightTheme';

import {ImageZoomViewer} from './ImageZoomViewer';

// Safari snaps to another page when further ones are drawn before the one that it shows.
test('the pages before the opened one are drawn with it', () => {
  const images = ['/1.jpg', '/2.jpg', '/3.jpg'].map(url => ({url}));
  render(
    <LightTheme>
      <ImageZoomViewer images={images} page={2} onClose={jest.fn()} />
    </LightTheme>,
  );
  expect(screen.getAllByTestId('ImageViewer/Picture')).toHaveLength(3);
});
