/*
 * Renders the inputs below the header of the agency form and keeps no state of its own. Values
 * come from the form prop and edits go out as store actions looked up by field name in changes, so
 * an input shows new text once the store hands down a changed form. The address is the exception:
 * its box leads through the search screen to the map screen, which writes place and address into
 * the same store.
 */
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { CheckRow } from '../../kit/fields/choice/CheckRow';
import { SelectionBox } from '../../kit/fields/choice/SelectionBox';
import { FieldFrame } from '../../kit/fields/FieldFrame';
import { TextInputFieldComponent } from '../../kit/fields/text/TextInputFieldComponent';
import { TitledTextAreaComponent } from '../../kit/fields/text/TitledTextAreaComponent';
import type { TypedValue } from '../../kit/fields/text/typedValue';
import { DocumentBoxes } from '../../kit/pictureChoice/DocumentBoxes';
import { changes } from './actions';
import type { AgencyPayload } from './types';

/**
 * Each name has to be a key of both AgencyPayload and changes, since bind reads with it and
 * dispatches with it.
 */
type TextField = 'name' | 'phone_number' | 'established_at' | 'website' | 'description';

export function AgencyFields({ form }: { form: AgencyPayload }) {
  const dispatch = useAppDispatch();
  const bind = (field: TextField) => ({
    value: form[field],
    // A cleared input is stored as null, not as ''. A text of spaces is kept here and counts as
    // empty later, in filled.
    onChange: (text: TypedValue) => dispatch(changes[field](String(text) || null)),
  });
  // Nothing is handed back to this component: the chosen address arrives through the form prop.
  const chooseAddress = () =>
    dispatch(createNavigate('SearchCityAndRegionFirstStep', { redirect_to: 'CreateAgencyAddress' }));
  // The names given to DocumentBoxes double as keys into changes, so they must stay field names
  // such as 'license'.
  return (
    <>
      <TextInputFieldComponent titleText="نام آژانس" placeholder="نام آژانس خود را وارد کنید" {...bind('name')} />
      <FieldFrame look="stack">
        <SelectionBox
          title="افزودن آدرس آژانس"
          summary={form.address ?? ''}
          isRaised={!!form.address}
          slides={false}
          onPress={chooseAddress}
        />
      </FieldFrame>
      <TextInputFieldComponent
        titleText="شماره تماس ثابت"
        placeholder="شماره تلفن ثابت خود را وارد کنید"
        keyboardType="numeric"
        isPhoneNumber
        {...bind('phone_number')}
      />
      <TextInputFieldComponent
        titleText="سال شروع فعالیت"
        placeholder="1396"
        keyboardType="number-pad"
        isYear
        {...bind('established_at')}
      />
      <TextInputFieldComponent
        titleText="آدرس وب سایت (اختیاری)"
        placeholder="آدرس وب سایت را وارد کنید"
        keyboardType="url"
        autoCapitalize="none"
        {...bind('website')}
      />
      <DocumentBoxes
        title="آپلود مدارک (الزامی)"
        documents={[
          { name: 'license', caption: 'آپلود تصویر پروانه کسب', picture: form.license },
          { name: 'affiliate_card', caption: 'آپلود تصویر کارت مباشر', picture: form.affiliate_card },
        ]}
        onChoose={(name, picture) => dispatch(changes[name](picture))}
      />
      <TitledTextAreaComponent
        titleText="درباره آژانس"
        placeholder="در صورت تمایل در مورد آژانس بیشتر توضیح دهید"
        {...bind('description')}
      />
      <CheckRow
        label="من را نیز در لیست مشاورین املاک نشان بده"
        isSquare
        isChecked={form.is_active}
        onPress={() => dispatch(changes.is_active(!form.is_active))}
      />
    </>
  );
}
