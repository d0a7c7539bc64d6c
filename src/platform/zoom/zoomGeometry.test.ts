/*
 * Checks the zoom arithmetic on a 400 by 800 frame with scales from 1 to 3. Offsets count from the
 * centred position, so focus (300, 300) lies 100 right of and 100 above the middle.
 */
import { NO_ZOOM, panBy, scaleBy, toggleZoom } from './zoomGeometry';

const frame = { width: 400, height: 800 };
const limits = { min: 1, max: 3 };

describe('zoom geometry', () => {
  it('keeps what lies under the fingers in place, up to the greatest scale', () => {
    const focus = { x: 300, y: 300 };
    const doubled = scaleBy(NO_ZOOM, 2, focus, frame, limits);
    expect(doubled).toEqual({ scale: 2, x: -100, y: 100 });
    // The factor 5 is cut to reach 3, so x moves by (100 + 100) * -0.5.
    expect(scaleBy(doubled, 5, focus, frame, limits)).toEqual({ scale: 3, x: -200, y: 200 });
  });

  it('stops a drag at the edges of the content', () => {
    expect(panBy({ scale: 2, x: 0, y: 0 }, { x: 900, y: -900 }, frame)).toEqual({
      scale: 2,
      x: 200,
      y: -400,
    });
  });

  it('goes all the way in and back out on double taps', () => {
    const enlarged = toggleZoom(NO_ZOOM, { x: 0, y: 0 }, frame, limits);
    expect(enlarged).toEqual({ scale: 3, x: 400, y: 800 });
    expect(toggleZoom(enlarged, { x: 50, y: 50 }, frame, limits)).toEqual(NO_ZOOM);
  });
});
