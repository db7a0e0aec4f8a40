import { keptFiles } from '@/platform/keptFiles';
import { getTouched, keep } from '@/store/unfinished/unfinishedWork';
import * as workFiles from '@/store/unfinished/workFiles';
import { freshShop } from '@/test/freshShop';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const NO_PHOTO = { photo: undefined };
const photo = (path: string) => ({ path, mime: 'image/jpeg' });

test('the photos of an earlier run are there at their new addresses, without those that are gone', async () => {
  jest.spyOn(keptFiles, 'keep').mockResolvedValue();
  jest
    .spyOn(keptFiles, 'find')
    .mockImplementation(async (path) => (path === 'gone' ? undefined : `new ${path}`));
  const dropOthers = jest.spyOn(keptFiles, 'dropOthers').mockResolvedValue();
  const name = { name: 'Olivia' };
  shop.dispatch(keep<object>('profile', { ...name, photo: photo('portrait') }, NO_PHOTO));
  shop.dispatch(keep<object>('about shop', { ...name, photo: photo('gone') }, NO_PHOTO));
  shop.dispatch(keep<object>('item/1', { ...name, images: [photo('rose'), photo('gone')] }, NO_PHOTO));

  await shop.dispatch(workFiles.restore());
  const read = (subject: string) => shop.read((state) => getTouched(state, subject));
  expect(read('profile')).toMatchObject({ name: { now: 'Olivia' }, photo: { now: photo('new portrait') } });
  expect(read('about shop')).toEqual({ name: { now: 'Olivia' } });
  expect(read('item/1').images.now).toEqual([photo('new rose')]);
  expect(dropOthers.mock.calls[0][0]).toEqual(expect.arrayContaining(['new portrait', 'new rose']));
});
