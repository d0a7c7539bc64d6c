import type { Coordinates } from '@/platform/location/types';
import type { Region } from '@/platform/map/types';

export const PIN = { width: 26, height: 32 };
const MARGIN = 14;

interface Point {
  x: number;
  y: number;
}

interface Size {
  width: number;
  height: number;
}

/** To scale inside the region. A place beyond it stands at the edge, in its true direction. */
function project({ latitude, longitude }: Coordinates, region: Region, { width, height }: Size): Point {
  const perDegree = height / region.latitudeDelta;
  const x = (longitude - region.longitude) * Math.cos((region.latitude * Math.PI) / 180) * perDegree;
  const y = (region.latitude - latitude) * perDegree;
  const overshoot = Math.max(
    1,
    Math.abs(x) / (width / 2 - MARGIN - PIN.width / 2),
    Math.abs(y) / (height / 2 - MARGIN - PIN.height),
  );
  return { x: width / 2 + x / overshoot, y: height / 2 + y / overshoot };
}

const overlap = (a: Point, b: Point) => Math.abs(a.x - b.x) < PIN.width && Math.abs(a.y - b.y) < PIN.height;

/** Gives each marker the point of its pin's tip. A pin steps aside for those before it, so that each can be pressed. */
export function placePins<Marker extends { coordinate: Coordinates }>(
  markers: Marker[],
  region: Region,
  size: Size,
): (Marker & Point)[] {
  const pins: (Marker & Point)[] = [];
  for (const marker of markers) {
    const point = project(marker.coordinate, region, size);
    const step = point.x > size.width / 2 ? -4 : 4;
    while (pins.some((pin) => overlap(pin, point))) point.x += step;
    pins.push({ ...marker, ...point });
  }
  return pins;
}
