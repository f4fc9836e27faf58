/*
 * Chooses the notice that stands in the deck where no request can be shown. The cases are tried in
 * a fixed order: waiting, locked, an empty filter by mark, and at last an empty list, whose text
 * depends on the agent's verification and package.
 */
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { emptyList, padlock } from '../../kit/pictures/drawings';
import { paymentNavigateByType } from '../../payment/actions';
import { NoticeCard } from '../deck/NoticeCard';

const emptyTexts = {
  marked: 'درخواست نشان شده برای نمایش در این بخش وجود ندارد',
  unverified:
    'شما تا زمان تایید هویت و یا تایید تغییرات انجام شده در پروفایلتان، امکان مشاهده درخواستهای محله را ندارید. لطفا تا زمان تایید تغییرات توسط کارشناس مربوطه صبور باشید',
  paid: 'در محله های تحت پوشش شما، هیچ درخواست ملکی ثبت نشده است. شما می توانید تا ۱۰ محله را از منوی پروفایل انتخاب کنید.',
  basic:
    'تعداد ۰ درخواست ملک در محدوده فعالیت شما تاکنون ثبت شده است در صورتیکه عضویت ویژه یا طلایی ندارید. درخواستهای ملک را به صورت تصادفی و روزانه دریافت خواهید نمود',
};

interface SampleCardProps {
  is_fetching?: boolean;
  is_locked_item?: boolean;
  total_requests?: number;
}

/** Shown while the requests are loading, if there are none, or for those that the agent's package hides. */
export function SampleCardComponent({ is_fetching, is_locked_item, total_requests = 0 }: SampleCardProps) {
  const dispatch = useAppDispatch();
  const agent = useAppSelector((state) => state.auth.user?.agent);
  const status = useAppSelector((state) => state.request.agent_requests.filter.status);
  // A missing agent is treated like loading, which also lets the code below read the agent without
  // checks.
  if (is_fetching || !agent) return <NoticeCard caption="لطفا چند ثانیه صبر کنید" />;

  // Used by the locked card and by the empty list of a Basic agent.
  const upgrade = {
    label: 'ارتقا عضویت',
    onPress: () => dispatch(paymentNavigateByType('agent', agent.id, 'Packages')),
  };
  if (is_locked_item) {
    const text = `تعداد ${total_requests} درخواست در محدوده فعالیت و مطابق با تخصص های شما وجود دارد که برای مشاهده همه آنها باید عضویت خود را ارتقاء دهید.`;
    return <NoticeCard picture={padlock} text={text} button={upgrade} />;
  }
  // Must come before the texts about membership, since an active mark filter can empty the list
  // for every package.
  if (status) return <NoticeCard picture={emptyList} text={emptyTexts.marked} />;

  const isBasic = agent.package_title === 'Basic';
  // Missing verification outweighs the package in the text, but not for the button: an unverified
  // Basic agent is offered the upgrade too.
  const text = agent.is_verified ? emptyTexts[isBasic ? 'basic' : 'paid'] : emptyTexts.unverified;
  return <NoticeCard picture={emptyList} text={text} button={isBasic ? upgrade : undefined} />;
}
