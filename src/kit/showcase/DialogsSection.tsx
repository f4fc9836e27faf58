/*
 * Lists the kit's dialogs as buttons and opens the one whose button is pressed. The pressed name
 * goes into one state string, each dialog compares that string with its own name, and closing
 * resets it. The sorting dialogs and the inline button group work on the same four rows, but the
 * group has a selection of its own.
 */
import { useState } from 'react';
import { ConfirmModalComponent } from '../dialogs/ConfirmModalComponent';
import { ButtonGroupSelection } from '../dialogs/choice/ButtonGroupSelection';
import { ListChoiceModalComponent } from '../dialogs/choice/ListChoiceModalComponent';
import { MultiOption } from '../dialogs/choice/MultiOption';
import { SortingModalComponent } from '../dialogs/choice/SortingModalComponent';
import { InfoModalComponent } from '../dialogs/InfoModalComponent';
import { Login } from '../dialogs/signIn/Login';
import { RegisterModalComponent } from '../dialogs/signIn/RegisterModalComponent';
import { YesNoModal } from '../dialogs/YesNoModal';
import { ImageSourceDialogComponent } from '../pictureChoice/ImageSourceDialogComponent';
import { colors } from '../theme/colors';
import { Sample, Try } from './Sample';

/**
 * Used by `ButtonGroupSelection`, `SortingModalComponent` and `MultiOption`. The initial states
 * below refer to these ids, so a changed id has to be changed there too.
 */
const orders = [
  { id: 1, title: 'پیشنهاد ما', fa: 'پیشنهاد ما' },
  { id: 2, title: 'جدیدترین', fa: 'جدیدترین' },
  { id: 3, title: 'ارزان‌ترین', fa: 'ارزان‌ترین' },
  { id: 4, title: 'گران‌ترین', fa: 'گران‌ترین' },
];

export function DialogsSection() {
  // One string instead of a flag for each dialog means that two can't be open at once: setting a
  // new name closes the former dialog in the same render.
  const [open, setOpen] = useState('');
  // Shared by `SortingModalComponent` and `MultiOption`. Choosing id 3 in one makes it the
  // selected row when the other is opened.
  const [order, setOrder] = useState(1);
  // Starts with all four ids of `orders` selected. The wide element type lets `setChosen` be
  // passed directly as `onChange`.
  const [chosen, setChosen] = useState<(number | string | null)[]>([1, 2, 3, 4]);
  // Takes no arguments, so it fits the dialogs' differently named close props, and whatever they
  // pass to it is ignored.
  const hide = () => setOpen('');

  // The names in the list must be spelled exactly as in the comparisons further down. Both are
  // plain strings, so the type checker won't notice a difference, and the button would then open
  // nothing. The dialogs stay in the tree while closed and are told by a prop whether to show.
  return (
    <>
      <Sample name="Dialogs" isRow>
        {[
          'ConfirmModalComponent',
          'YesNoModal',
          'RegisterModalComponent',
          'Login',
          'InfoModalComponent',
          'ListChoiceModalComponent',
          'SortingModalComponent',
          'MultiOption',
          'ImageSourceDialogComponent',
        ].map((name) => (
          <Try key={name} name={name} onPress={() => setOpen(name)} />
        ))}
      </Sample>
      <Sample name="ButtonGroupSelection">
        <ButtonGroupSelection
          title="مرتب سازی"
          data={orders}
          isMultiSelect
          selectedItemIds={chosen}
          onChange={setChosen}
        />
      </Sample>

      <ConfirmModalComponent
        isVisible={open === 'ConfirmModalComponent'}
        titleText="حذف آگهی"
        text="آیا از حذف این آگهی اطمینان دارید؟"
        onHide={hide}
      />
      <YesNoModal isVisible={open === 'YesNoModal'} text="آیا از حذف این آگهی اطمینان دارید؟" onHide={hide} />
      <RegisterModalComponent registerModalVisibility={open === 'RegisterModalComponent'} onHide={hide} />
      <Login isVisible={open === 'Login'} onHide={hide} />
      <InfoModalComponent
        visibility={open === 'InfoModalComponent'}
        titleText="آگهی شما ثبت شد"
        text="آگهی پس از بررسی کارشناسان، در فهرست آگهی‌ها نمایش داده می‌شود."
        onHide={hide}
      />
      <ListChoiceModalComponent
        isVisible={open === 'ListChoiceModalComponent'}
        data={[
          { text: 'ویرایش', color: colors.blue, fontSize: 13, onPress: () => {} },
          { text: 'به‌روزرسانی', color: colors.green, fontSize: 13, onPress: () => {} },
          { text: 'حذف', color: colors.red, fontSize: 13, onPress: () => {} },
        ]}
        onHide={hide}
      />
      <SortingModalComponent
        isVisible={open === 'SortingModalComponent'}
        sortingTypes={orders}
        selectedSortingTypeId={order}
        onChangeSortingType={setOrder}
        onClose={hide}
      />
      <MultiOption
        isVisible={open === 'MultiOption'}
        title="مرتب سازی"
        data={orders}
        selectedSortingType={order}
        onChangeSortingType={setOrder}
        onClose={hide}
      />
      <ImageSourceDialogComponent
        isVisible={open === 'ImageSourceDialogComponent'}
        changeModalVisibility={hide}
        onChooseImages={() => {}}
      />
    </>
  );
}
