import { drawScenery } from './drawScenery';
import { toFlat } from './projection';

/** A surface that remembers the corners it was given. */
function takeSurface() {
  const corners: number[] = [];
  const put = (x: number, y: number) => void corners.push(Math.round(x), Math.round(y));
  const nothing = () => undefined;
  const canvas = {
    moveTo: put,
    lineTo: put,
    beginPath: nothing,
    stroke: nothing,
    fill: nothing,
    fillRect: nothing,
  };
  return { corners, canvas: canvas as unknown as CanvasRenderingContext2D };
}

const draw = (zoom: number, longitude = -0.376) => {
  const { canvas, corners } = takeSurface();
  drawScenery(canvas, { ...toFlat({ latitude: 39.47, longitude }), zoom, width: 390, height: 700 });
  return corners;
};

test.each([2, 6, 10, 13, 15, 15.5, 17, 19])(
  'zoom %d is drawn with few enough lines to follow a finger',
  (zoom) => {
    const corners = draw(zoom);
    expect(corners.length).toBeGreaterThan(100);
    expect(corners.length).toBeLessThan(40_000);
  },
);

test('a place always looks the same, and unlike another one', () => {
  expect(draw(15)).toEqual(draw(15));
  expect(draw(15)).not.toEqual(draw(15, 2.1));
});
