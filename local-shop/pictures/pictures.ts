/*
 * Answers picture addresses without keeping any picture files: the path alone says what is drawn,
 * in which colour, make and size. Both routes lead to `serve`, which strips the resizing part,
 * then tries the film, documents, review photos and drawings in that order. Drawings come from
 * `drawAt`, which picks a drawing function by folder and returns undefined for what it does not
 * know, and that becomes a 404.
 */
import {createHash} from 'node:crypto';
import {readFileSync} from 'node:fs';
import {join} from 'node:path';

import type {FastifyInstance, FastifyReply, FastifyRequest} from 'fastify';

import {drawBanner} from './banners';
import {canDraw, drawProduct, lookOf} from './canvas';
import {drawBrandLogo, drawCategoryTile, drawEnergyLabel, drawPromotionSign} from './signs';
import type {Article} from '../world/catalogue/articles';
import {makePdf} from '../world/orders/pdf';
import type {World} from '../world/World';

const FULL_SIZE = 1000;
/**
 * Browsers keep a picture for a year without asking again, so a changed drawing under an old
 * address is not seen by those who already have it.
 */
const PICTURES_NEVER_CHANGE = 'public, max-age=31536000, immutable';

/** Sizes that a resized picture is asked for at: its address holds the fingerprint of "300x300". */
const SIZES = new Map(
  [56, 100, 150, 200, 300, 400, 600, 800].map(size => [
    createHash('md5').update(`${size}x${size}`).digest('hex'),
    size,
  ]),
);

/**
 * For example, `tv_negru_nordek_7b.jpg` gives picture `tv`, colour `negru`, brand `nordek`, model
 * 7 and view `b`. Only the brand may hold hyphens or digits, and the view is an empty string for
 * the main picture.
 */
const PRODUCT = /^media\/catalog\/product\/.+\/([a-z]+)_([a-z]+)_([a-z0-9-]+)_(\d+)([b-d]?)\.jpg$/;

/** Versions of one model look alike, whatever their memory. */
const particulars = ({name, traits, versions}: Article) => ({
  product: versions[0]?.id ?? 0,
  details: [name, ...traits.map(({spec, value}) => `${spec.label}: ${value}`)].join(', '),
});

/** Pictures, as SVG whatever their name ends in, the one film and documents: under `/cdn` and, for shop pages, under `/media`. */
export function registerPictures(app: FastifyInstance, world: World) {
  const film = readFileSync(join(__dirname, 'prezentare.webm'));

  // A later entry of a Map replaces an earlier one with the same key, hence the reversed list. It
  // is built once, at registration.
  const shownBy = new Map(
    // The first of those that share a picture decides what is on it.
    world.catalogue.articles.toReversed().map(article => [article.image, article]),
  );

  const drawAt = (path: string, size: number): string | undefined => {
    const [, picture, colour, brand, model, view] = PRODUCT.exec(path) ?? [];
    if (picture) {
      // Views b to d have no article of their own, so the letter is cut off to find the main
      // picture's article. The slash is added because the keys begin with one.
      const article = shownBy.get(`/${view ? path.replace(/[b-d]\.jpg$/, '.jpg') : path}`);
      // Model numbers go round in fives: 5 stays 5, 6 becomes 1 and 7 becomes 2. A picture without
      // an article is still drawn, just without its particulars.
      const look = lookOf(colour, brand, ((Number(model) - 1) % 5) + 1, article && particulars(article));
      return canDraw(picture) ? drawProduct(picture, look, view, size) : undefined;
    }
    const file = path.slice(path.lastIndexOf('/') + 1);
    const bare = file.replace(/\.\w+$/, '');
    if (path.startsWith('media/catalog/category/')) {
      // The tile borrows colour and brand from the first article with this picture; a category
      // that no article matches has no tile.
      const sold = world.catalogue.articles.find(({line}) => line.picture === bare);
      return sold && drawCategoryTile(bare, lookOf(sold.colour, sold.brand.slug, 1), size);
    }
    if (path.startsWith('media/banners/')) {
      return drawBanner(file, world.catalogue);
    }
    if (path.startsWith('media/brands/')) {
      return drawBrandLogo(bare);
    }
    if (path.startsWith('media/energy/')) {
      return drawEnergyLabel(bare.replace('clasa_', ''), size);
    }
    return path.startsWith('media/promotions/') ? drawPromotionSign(file) : undefined;
  };

  /** A customer's own photo, or a picture of the product in somebody's home. */
  const reviewPhoto = (reviewId: string, file: string): Buffer | string | undefined => {
    const photo = world.reviews.photo(reviewId, file);
    // The part of the review id before the first dot is the id of the article.
    const article = world.catalogue.article(reviewId.split('.')[0]);
    return (
      photo ??
      (article &&
        drawAt(article.image.slice(1).replace('.jpg', file === 'acasa.jpg' ? 'd.jpg' : 'b.jpg'), 600))
    );
  };

  const serve = async (request: FastifyRequest, reply: FastifyReply, path: string) => {
    // `resize/media/a/<32 hex digits>/b.jpg` is read as `media/a/b.jpg`. A fingerprint that is not
    // in `SIZES` gives 300. Paths from the `/media` route begin with `media/`, so only `/cdn` can
    // resize.
    const resized = /^resize\/(.+)\/([0-9a-f]{32})\/([^/]+)$/.exec(path);
    const plain = resized ? `${resized[1]}/${resized[3]}` : path;
    if (plain === 'media/catalog/video/prezentare.webm') {
      return sendFilm(request, reply, film);
    }
    if (plain.endsWith('.pdf')) {
      // The document's one line of text is its file name: `factura-12.pdf` says "factura 12",
      // whatever folder it is asked for in.
      const document = makePdf([
        plain.slice(plain.lastIndexOf('/') + 1, -'.pdf'.length).replaceAll('-', ' '),
      ]);
      return reply.type('application/pdf').send(Buffer.from(document, 'base64'));
    }
    const photo = /^reviews-files\/([^/]+)\/([^/]+)$/.exec(plain);
    const picture = photo
      ? reviewPhoto(photo[1], photo[2])
      : drawAt(plain, resized ? (SIZES.get(resized[2]) ?? 300) : FULL_SIZE);
    // This comes before the cache header is set, so a missing picture is not kept for a year.
    if (!picture) {
      return reply.code(404).type('text/plain').send('No such picture.');
    }
    return reply
      .header('cache-control', PICTURES_NEVER_CHANGE)
      .type(typeof picture === 'string' ? 'image/svg+xml' : 'image/jpeg')
      .send(picture);
  };

  app.get<{Params: {'*': string}}>('/cdn/*', (request, reply) => serve(request, reply, request.params['*']));
  app.get<{Params: {'*': string}}>('/media/*', (request, reply) =>
    serve(request, reply, `media/${request.params['*']}`),
  );
}

/** Players ask for a film piece by piece. */
function sendFilm(request: FastifyRequest, reply: FastifyReply, film: Buffer) {
  reply.type('video/webm').header('accept-ranges', 'bytes').header('cache-control', PICTURES_NEVER_CHANGE);
  // A missing header, several ranges at once or a range counted from the end (`bytes=-500`) do not
  // match, and the whole film is sent with status 200. So it is for a start beyond the end.
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? '') ?? [];
  if (from === undefined || Number(from) >= film.length) {
    return reply.send(film);
  }
  // `end` is the last byte sent, not the one after it, hence the `+ 1` below. In a film of 1000
  // bytes, both `bytes=900-` and `bytes=900-5000` end at 999.
  const end = Math.min(to ? Number(to) : film.length - 1, film.length - 1);
  return reply
    .code(206)
    .header('content-range', `bytes ${from}-${end}/${film.length}`)
    .send(film.subarray(Number(from), end + 1));
}
