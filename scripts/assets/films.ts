import { createH264MP4Encoder } from 'h264-mp4-encoder';
import sharp from 'sharp';
import { type Cloth, drawCloth } from './cloth';

const FRAMES_PER_SECOND = 24;
const SECONDS = 6;
const WIDTH = 540;
const HEIGHT = 1170;

/** The cloth swaying, in a loop that starts as its still picture. */
export async function filmCloth(cloth: Cloth): Promise<Buffer> {
  const encoder = await createH264MP4Encoder();
  encoder.width = WIDTH;
  encoder.height = HEIGHT;
  encoder.frameRate = FRAMES_PER_SECOND;
  encoder.groupOfPictures = FRAMES_PER_SECOND * SECONDS;
  encoder.quantizationParameter = 22;
  encoder.initialize();

  const frames = FRAMES_PER_SECOND * SECONDS;
  for (let frame = 0; frame < frames; frame++) {
    // Silk is smooth: half the size is drawn, in a quarter of the time.
    const silk = await drawCloth(cloth, WIDTH / 2, HEIGHT / 2, frame / frames)
      .png()
      .toBuffer();
    encoder.addFrameRgba(await sharp(silk).resize(WIDTH, HEIGHT).ensureAlpha().raw().toBuffer());
  }
  encoder.finalize();
  const film = Buffer.from(encoder.FS.readFile(encoder.outputFilename));
  encoder.delete();
  // The times of its making, without which the same cloth gives the same file.
  for (const header of ['mvhd', 'tkhd', 'mdhd']) {
    const times = film.indexOf(header) + 8;
    film.fill(0, times, times + 8);
  }
  return film;
}
