/*
 * Attaches, removes and reorders the pictures of an estate. The id in each path is that of the
 * estate, from which ownByEstate finds the caller's advertisement. Each route then works out the
 * complete new list and gives it to setFiles, the one place that writes the list and the main
 * picture.
 */
import { Hono } from 'hono';
import type { FileRecord } from '../../src/advertisement/types';
import { idsOf } from '../../src/core/ids';
import { type Call, type Env, invalid, notFound, pathId, user } from '../http';
import { body, list, number, numbers, record } from '../input/values';
import { keepPicture, sentFiles } from '../pictures/uploads';
import type { State, StoredAdvertisement } from '../state';
import { sendToStaff } from './editing';
import { isOwn } from './view';

/**
 * Someone else's estate gets the same answer as one that does not exist.
 */
function ownByEstate(call: Call): StoredAdvertisement {
  const account = user(call);
  const id = pathId(call);
  const found = [...call.get('state').advertisements.values()].find(({ estate }) => estate.id === id);
  if (!found || !isOwn(found, account)) throw notFound('این ملک در میان آگهی های شما پیدا نشد.');
  return found;
}

/** The first picture is the main one. A rejected home is looked at again, as after any other edit. */
function setFiles(state: State, advertisement: StoredAdvertisement, files: FileRecord[]) {
  const { estate } = advertisement;
  // Compares the ids in order, so 4,7 turned into 7,4 is a change and sending the same order again
  // is not. It has to happen before estate.files is replaced below.
  const isChanged = String(idsOf(files)) !== String(idsOf(estate.files));
  if (isChanged && advertisement.status === 'DISAPPROVE') sendToStaff(state, advertisement);
  estate.files = files;
  estate.main_picture = files[0] ?? null;
  estate.main_picture_id = files[0]?.id ?? null;
}

export const fileRoutes = new Hono<Env>();

fileRoutes.post('/api/estate/:id{[0-9]+}/file/attach', async (call) => {
  const state = call.get('state');
  const advertisement = ownByEstate(call);
  // Only fields named like images[0] or images[12] are taken; others are ignored.
  const sent = (await sentFiles(call)).filter(([field]) => /^images\[\d+\]$/.test(field));
  if (sent.length === 0) throw invalid({ images: 'تصویری انتخاب نشده است.' });
  const added: FileRecord[] = [];
  // Files are kept one after another, so the new pictures stay in the order they were sent.
  for (const [field, file] of sent) added.push({ id: state.newId(), path: await keepPicture(state, field, file) });
  // counted after the reading, since several calls run at once
  const files = [...advertisement.estate.files, ...added];
  // The batch is refused as a whole: with 8 pictures, 10 allowed and 3 sent, the total is 11 and
  // the uploads of all three are dropped again.
  if (files.length > advertisement.number_of_pictures) {
    for (const { path } of added) state.uploads.delete(path);
    throw invalid({ images: `حداکثر ${advertisement.number_of_pictures} تصویر می توانید بارگذاری کنید.` });
  }
  setFiles(state, advertisement, files);
  return call.json({ latest_attached_files: added });
});

fileRoutes.post('/api/estate/:id{[0-9]+}/file/remove', async (call) => {
  const advertisement = ownByEstate(call);
  const removed = numbers((await body(call)).images);
  setFiles(
    call.get('state'),
    advertisement,
    advertisement.estate.files.filter(({ id }) => !removed.includes(id)),
  );
  return call.json({});
});

fileRoutes.put('/api/estate/:id{[0-9]+}/file/update-sequence', async (call) => {
  const advertisement = ownByEstate(call);
  const places = new Map(
    list((await body(call)).images).map((entry) => [number(record(entry).id), number(record(entry).sequence) ?? 0]),
  );
  // Pictures that the request does not name go to the end and keep their order, since the sort is
  // stable. With 1, 2, 3 stored and places 0 for 3 and 1 for 1, the result is 3, 1, 2.
  const place = ({ id }: FileRecord) => places.get(id) ?? Number.MAX_SAFE_INTEGER;
  // Sorting a copy matters: setFiles could not notice the new order if the stored array were
  // sorted in place.
  setFiles(
    call.get('state'),
    advertisement,
    [...advertisement.estate.files].sort((a, b) => place(a) - place(b)),
  );
  return call.json({});
});
