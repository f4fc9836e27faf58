/*
 * Shows two families of form fields: older ones, which get starting values and keep the input
 * themselves, and newer ones, whose values mostly live in this section's state and come back
 * through change handlers. Both draw on the same option tables and reference catalogues. Catalogue
 * rows go to the older fields as they are, but are flattened first for the newer ones.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CatalogueEntry } from '../../reference/catalogue';
import { ApplicationCatalogue } from '../../reference/estates/applications';
import { DocumentTypeCatalogue } from '../../reference/estates/documentTypes';
import { EstateTypeCatalogue } from '../../reference/estates/estateTypes';
import { petsDataType } from '../../reference/estates/pets';
import { ButtonGroup } from '../fields/choice/ButtonGroup';
import { ButtonGroupComponent } from '../fields/choice/ButtonGroupComponent';
import type { Id } from '../fields/choice/choice';
import { ModalMultiSelectComponent } from '../fields/choice/ModalMultiSelectComponent';
import { Segment } from '../fields/choice/Segment';
import { SegmentedControlComponent } from '../fields/choice/SegmentedControlComponent';
import { Switch } from '../fields/Switch';
import { Slider } from '../fields/slider/Slider';
import { SliderComponent } from '../fields/slider/SliderComponent';
import { ToggleSwitchComponent } from '../fields/ToggleSwitchComponent';
import { LabelTextInput } from '../fields/text/LabelTextInput';
import { SearchInput } from '../fields/text/SearchInput';
import { TextInputFieldComponent } from '../fields/text/TextInputFieldComponent';
import type { TypedValue } from '../fields/text/typedValue';
import { Sample } from './Sample';

/**
 * Lifts the Persian title out of the nested `dictionary`, because `Segment` and `ButtonGroup` are
 * given rows with a top-level `fa`. A row `{ id: 1, title, dictionary: { fa } }` becomes `{ id: 1,
 * title, fa }`; its other fields are dropped.
 */
const flat = (rows: CatalogueEntry[]) => rows.map(({ id, title, dictionary }) => ({ id, title, fa: dictionary.fa }));

/**
 * The id is the position in the array, so '0' has id 0 and '+5' has id 5. Inserting or reordering
 * labels changes the ids, and with them what the initial `rooms` selects.
 */
const bedrooms = ['0', '1', '2', '3', '4', '+5'].map((fa, id) => ({ id, fa }));
/**
 * The steps are uneven: from 1e6 to 1e7 is one step, and so is from 1e9 to 1.5e9. The older
 * slider's `startValue` 1e8 and `endValue` 5e11 are members of this list, the fourth and the last.
 * Keep them in it when the steps change.
 */
const prices = [0, 1e6, 1e7, 1e8, 5e8, 1e9, 1.5e9, 2e9, 5e9, 1e10, 5e10, 1e11, 5e11];
/**
 * Gives 0 to 30 inclusive, 31 entries, so here a value equals its position.
 */
const ages = Array.from({ length: 31 }, (_, age) => age);
const minutes = [5, 10, 15, 20, 30];

/**
 * The two halves share no state, so typing in one doesn't render the other again.
 */
export function FieldsSection() {
  return (
    <>
      <OlderFields />
      <ExploreFields />
    </>
  );
}

/** These fields keep the user's input themselves. */
function OlderFields() {
  // No change handlers are passed here, so this parent never learns what was entered. The values
  // in the props are examples that cover money, password, multiline and preselected input.
  return (
    <>
      <Sample name="TextInputFieldComponent">
        <TextInputFieldComponent titleText="شماره تماس ثابت" placeholder="شماره تلفن ثابت خود را وارد کنید" />
        <TextInputFieldComponent
          titleText="قیمت کل (تومان)"
          value={4_850_000_000}
          isMoney
          keyboardType="numeric"
          maxValue={3_000_000_000_000}
          isRequired
          hasSwitch
          switchText="قیمت توافقی"
        />
        <TextInputFieldComponent titleText="رمز عبور" value="secret12" secureTextEntry isRequired />
        <TextInputFieldComponent
          titleText="آدرس و توضیحات کامل ملک برای بازدیدکنندگانی که از شهرهای دیگر می‌آیند"
          isRequired
          hasSwitch
          switchText="نمایش به همه"
          switchValue
          multiline
          value="آپارتمان نوساز در طبقه سوم، با نورگیری عالی و دسترسی آسان به مترو. پارکینگ سندی، انباری و بالکن رو به پارک دارد و آماده تحویل است."
        />
        <TextInputFieldComponent multiline placeholder="توضیحات خود را وارد کنید" />
      </Sample>
      <Sample name="ToggleSwitchComponent">
        <View style={styles.switches}>
          <ToggleSwitchComponent switchText="نمایش پروفایل من در لیست مشاورین" isActive />
          <ToggleSwitchComponent switchText="همکف" />
        </View>
      </Sample>
      <Sample name="SliderComponent">
        <SliderComponent
          titleText="بودجه خرید (تومان)"
          optionsArray={prices}
          startValue={1e8}
          endValue={5e11}
          endValueText="نامحدود"
          isPrice
          hasSwitch
          switchText="وام دارم"
          sliderLength={340}
        />
        <SliderComponent titleText="زمان پیاده‌روی" optionsArray={minutes} startValue={15} singleSlider snapped />
      </Sample>
      <Sample name="SegmentedControlComponent">
        <SegmentedControlComponent titleText="حیوان خانگی" entries={petsDataType} selectedEntryIds={[2]} isRequired />
        <SegmentedControlComponent entries={EstateTypeCatalogue.slice(0, 5)} multiSelect />
      </Sample>
      <Sample name="ButtonGroupComponent">
        <ButtonGroupComponent titleText="نوع ملک" entries={EstateTypeCatalogue.slice(0, 4)} selectedEntryIds={[1]} />
        <ButtonGroupComponent
          titleText="نوع کاربری"
          entries={ApplicationCatalogue}
          selectedEntryIds={[1, 5]}
          multiSelect
          filler
          grid={3}
          collapse
          isRequired
          hasSwitch
          switchText="همه"
        />
      </Sample>
      <Sample name="ModalMultiSelectComponent">
        <ModalMultiSelectComponent titleText="نوع سند" entries={DocumentTypeCatalogue} />
        <ModalMultiSelectComponent
          titleText="تخصص‌های من"
          entries={ApplicationCatalogue}
          selectedEntryIds={[1, 2, 3, 4]}
          multiSelect
          hasSwitch
          switchText="فقط همین‌ها"
        />
      </Sample>
    </>
  );
}

/** These fields show the value of their parent. */
function ExploreFields() {
  // Null stands for a search that has not been typed yet. The second `SearchInput` has a fixed
  // value and a handler that does nothing, so this parent never gives it a different text.
  const [search, setSearch] = useState<string | null>(null);
  const [keywords, setKeywords] = useState<TypedValue>('نوساز، پارکینگ');
  const [area, setArea] = useState<TypedValue>('');
  const [isActive, setIsActive] = useState(true);
  // The cast widens `endValue`, which would otherwise be inferred as a plain number and refuse
  // undefined. In the slider's handler the spread comes after the default: `{ startValue: 3 }` is
  // stored with `endValue` 0, while `{ startValue: 3, endValue: 12 }` keeps its 12.
  const [age, setAge] = useState({ startValue: 0, endValue: 10 as number | undefined });
  // These are ids from `bedrooms`, and since ids there are positions, the labels '2' and '3' start
  // selected.
  const [rooms, setRooms] = useState<(Id | null)[]>([2, 3]);
  // Holds one id, not a list, because its `Segment` is not multi-select. The component still takes
  // an array, so the id is wrapped on the way in and null becomes an empty array. The test is for
  // null and not for truthiness, so an id of 0 would still count as selected.
  const [time, setTime] = useState<Id | null>(null);
  // Ids from `EstateTypeCatalogue`. The group gets the whole catalogue, unlike the older fields
  // above, which take its first four or five rows.
  const [types, setTypes] = useState<(Id | null)[]>([1, 3]);

  return (
    <>
      <Sample name="SearchInput">
        <View style={styles.searches}>
          <SearchInput value={search} onChange={setSearch} placeHolder="جستجوی نام یا کد آژانس" />
          <SearchInput value="املاک پارسیان" onChange={() => {}} placeHolder="جستجوی نام یا کد آژانس" />
        </View>
      </Sample>
      <Sample name="LabelTextInput">
        <LabelTextInput title="جستجوی کلمات کلیدی" value={keywords} onChangeText={setKeywords} />
        <LabelTextInput
          title="متراژ"
          value={area}
          onChangeText={setArea}
          placeholder="متراژ ملک را وارد کنید"
          keyboardType="numeric"
          maxValue={100_000}
          isRequired
          hasSwitch
          switchTitle="دقیق"
        />
      </Sample>
      <Sample name="Switch">
        <View style={styles.switches}>
          <Switch title="فقط مشاوران تایید شده" isActive={isActive} onChange={setIsActive} />
        </View>
      </Sample>
      <Sample name="Slider">
        <Slider
          title="سن بنا (سال)"
          optionsArray={ages}
          {...age}
          onChange={(values) => setAge({ endValue: 0, ...values })}
        />
        <Slider title="قیمت فروش کل (تومان)" optionsArray={prices} isPrice />
      </Sample>
      <Sample name="Segment">
        <Segment title="تعداد اتاق خواب" data={bedrooms} selectedItemIds={rooms} isMultiSelect onChange={setRooms} />
        <Segment data={flat(petsDataType)} selectedItemIds={time === null ? [] : [time]} onChange={setTime} />
      </Sample>
      <Sample name="ButtonGroup">
        <ButtonGroup
          title="نوع ملک"
          data={flat(EstateTypeCatalogue)}
          selectedItemIds={types}
          onChange={setTypes}
          isMultiSelect
          isFiller
          isCollapsible
          numberOfColumns={3}
        />
      </Sample>
    </>
  );
}

/**
 * `flex-end` replaces the default stretch, so a switch is as wide as its content and sits at the
 * end of the cross axis.
 */
const styles = StyleSheet.create({
  switches: { marginHorizontal: 20, gap: 8, alignItems: 'flex-end' },
  searches: { gap: 12 },
});
