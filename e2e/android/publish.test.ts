import { expect, test } from 'vitest';
import { findCamera, openHomesPlace } from './mapSteps';
import { startPhone } from './phone';

test('an owner publishes a home with pictures, and the back button does not publish it again', async () => {
  const phone = await startPhone({ pictures: ['assets/png/city-tehran.png', 'assets/png/city-rasht.png'] });
  const goOn = () => phone.press('ثبت و ادامه');
  await phone.signIn(2);
  await openHomesPlace(phone);

  await phone.type('جزئیات آدرس', 'کوچه یاس');
  (await findCamera(phone)).moveByHand({ longitude: 51.42, latitude: 35.74 });
  await goOn();

  await phone.type(/^متراژ/, '۸۵');
  await phone.type(/^قیمت فروش کل/, '9000000000');
  const floors = phone.views.find(({ props }) => props.snapToOffsets && props.accessibilityLabel === 'طبقه')!;
  // The ground floor stands fifth.
  await phone.send(floors, 'MomentumScrollEnd', {
    contentOffset: { x: (floors.props.snapToOffsets as number[])[4], y: 0 },
  });
  await phone.press('ثبت تاریخ تخلیه');
  await phone.press(/^15 /, 'radio');
  await phone.back();
  await goOn();

  await phone.see('آپلود تصاویر ملک');
  await phone.back();
  await phone.press('افزودن عکس');
  await phone.press('انتخاب عکس از گالری');
  await phone.see('25/2');
  await goOn();
  await phone.see('آگهی شما با موفقیت در سیستم ثبت گردید');

  expect([...phone.server.state.advertisements.values()].at(-1)).toMatchObject({
    owner_id: 2,
    evacuation_date: expect.any(String),
    sale: { total_price: 9_000_000_000 },
    estate: {
      area: 85,
      address: 'کوچه یاس',
      location: { coordinates: [expect.closeTo(51.42), expect.closeTo(35.74)] },
      residential: { floor_number: 0 },
      files: [expect.anything(), expect.anything()],
    },
  });
});
