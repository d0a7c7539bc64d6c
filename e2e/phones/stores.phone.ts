import { expect, test } from '@playwright/test';
import { onPhone } from './onPhone';

// Without a key for Google's map, iOS shows its own and Android the schematic.
for (const bundle of ['ios', 'android'] as const) {
  test(
    `a guest finds a store on the map and opens the scanner on the ${bundle} bundle`,
    onPhone({ bundle }, async (phone) => {
      await phone.press('tab', 'Stores');
      await phone.press('button', 'Store zip code location');
      await phone.press('button', 'Map');
      // The pin that iOS draws itself; it would show nothing for a picture.
      const pins = phone.propsOf('RNMapsMarker');
      expect(pins.length > 0).toBe(bundle === 'ios');
      expect(pins.filter(({ pinColor, image }) => !pinColor || image)).toEqual([]);
      await phone.press('button', 'Get Directions');
      await phone.press('button', 'Store Details');
      await phone.find('button', 'Store gallery');
      expect(phone.texts().includes('Schematic map')).toBe(bundle === 'android');

      await phone.press('button', /search/i);
      await phone.press('button', /scan/i);
      await phone.find('heading', 'Scanner');
      expect(phone.texts()).not.toContain('Allow Camera Access');
    }),
  );
}
