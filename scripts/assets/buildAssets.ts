// Draws everything in src/assets. The files are committed: run `npm run assets` after changing a drawing.
import { mapValues } from 'es-toolkit/object/mapValues';
import sharp, { type Sharp } from 'sharp';
import { writeAlphabet } from './alphabet';
import { CLOTHS, drawCloth } from './cloth';
import { compress, type Drawing, rasterize, toPng } from './drawing';
import { filmCloth } from './films';
import { writeFonts } from './fonts';
import { ICONS, TAB_ICONS } from './icons';
import { KIT_ICONS } from './kitIcons';
import {
  ALTERNATIVE_APP_ICONS,
  APP_ICON_BANNER,
  APP_ICONS,
  drawIcon,
  drawIconLayers,
  MARKS,
  SPLASHES,
} from './marks';
import { writeAsset } from './output';
import { SHOP_WINDOWS } from './shopWindows';

const STORE_ICON_PIXELS = 1024;

/** The cloths of the films behind the onboarding pages. */
const FILMED_CLOTHS = ['midnight', 'claret', 'forest'] as const;

/**
 * Full chroma sampling keeps colour at the same resolution as brightness, so coloured edges stay
 * sharp.
 */
const toJpeg = (image: Sharp) =>
  image.jpeg({ quality: 92, mozjpeg: true, chromaSubsampling: '4:4:4' }).toBuffer();

/**
 * Each drawing's name becomes its file name, and the drawings are rendered one after another.
 */
async function writeDrawings(folder: string, drawings: Record<string, Drawing>) {
  for (const [name, drawing] of Object.entries(drawings)) {
    writeAsset(`${folder}/${name}.png`, await toPng(drawing));
  }
}

/**
 * Awaits each step before the next, so an error leaves the later assets unbuilt.
 */
async function buildAssets() {
  await writeFonts();
  writeAlphabet();
  await writeDrawings('icons', ICONS);
  await writeDrawings('tab-icons', TAB_ICONS);
  await writeDrawings('kit', KIT_ICONS);
  await writeDrawings('images', MARKS);
  await writeDrawings('app/alternatives', mapValues(ALTERNATIVE_APP_ICONS, drawIcon));
  // Both sets of icons get layers. A name found in both would take its icon from APP_ICONS, which
  // is spread last.
  for (const [name, icon] of Object.entries({ ...ALTERNATIVE_APP_ICONS, ...APP_ICONS }))
    await writeDrawings(`app/layers/${name}`, drawIconLayers(icon));

  for (const brand of ['qm', 'tamsel'] as const) {
    const drawing = drawIcon(APP_ICONS[brand]);
    // The scale follows from the drawing's width, so a drawing 512 wide would be enlarged twice to
    // reach 1024 pixels.
    const icon = rasterize(drawing, STORE_ICON_PIXELS / drawing.width);
    // The App Store refuses an icon with an alpha channel.
    writeAsset(`app/${brand}/icon.png`, await sharp(icon).removeAlpha().png().toBuffer());
    writeAsset(`app/${brand}/splash.png`, await toPng(SPLASHES[brand], 4));
  }

  for (const [name, cloth] of Object.entries(CLOTHS)) {
    writeAsset(`images/${name}.jpg`, await toJpeg(drawCloth(cloth, 600, 1300)));
  }

  // Only the listed cloths are filmed, while the loop above makes a still picture of each one.
  for (const name of FILMED_CLOTHS) writeAsset(`videos/${name}.mp4`, await filmCloth(CLOTHS[name]));

  for (const [name, display] of Object.entries(SHOP_WINDOWS)) {
    writeAsset(`images/${name}.png`, await compress(sharp(display)));
  }

  // The cloth is drawn at twice the banner's size because the banner laid over it is rasterized at
  // 2 as well; the two factors must change together.
  const banner = drawCloth(CLOTHS.mist, APP_ICON_BANNER.width * 2, APP_ICON_BANNER.height * 2);
  writeAsset(
    'images/changeAppIconBanner.jpg',
    await toJpeg(banner.composite([{ input: rasterize(APP_ICON_BANNER, 2) }])),
  );
}

// Setting the exit code, instead of exiting at once, reports the failure to the calling shell and
// still lets pending output finish.
buildAssets().catch((error) => {
  console.error(error);
  process.exitCode = 1;
});
