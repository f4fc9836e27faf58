/*
 * Tells for each screen and tab how to reach it and which text proves that it is open. `visit`
 * follows `from` back to a row without one, starts there from the home screen, and then carries
 * out each row on the way forward. `accountOf` searches the same chain for the account. For
 * example, `AgentReviewList` first opens `AgentProfile`, which follows `/fa/agent/2` as account 2,
 * and then presses the control for all reviews. The type of `routes` demands a row for every name,
 * so a new route without one doesn't compile.
 */
import type { RouteName, RouteParams, TabName } from '../src/core/navigation/routes';

/**
 * A tab counts as open when `Home` is the top route and its index points to that tab.
 */
export type Place = RouteName | TabName;

/** A whole text, or a pattern in one. */
export type Text = string | RegExp;

/** The name of a control to press, or that of a field with what to type into it. */
type Step = Text | [field: Text, text: string];

/** A route is opened by its name with `params`, unless a `link` or `steps` lead there, which also load its record. */
interface Row<Name extends Place> {
  /** The demo account, by the number at the end of its phone number. Without it: that of `from`, or a guest. */
  account?: number;
  /** The row to open first. */
  from?: Place;
  /**
   * A path within the app, followed after `from` and before `steps`. In Chromium this loads the
   * page anew, so the sign-in must have been saved by then.
   */
  link?: string;
  /**
   * Carried out in order: a text or pattern is pressed, a pair is typed into a field. Even an
   * empty list would keep `visit` from opening the route by its name.
   */
  steps?: Step[];
  /**
   * Used only when the route is opened by its name, so they have no effect beside a `link` or
   * `steps`. A tab can't have any.
   */
  params?: Name extends RouteName ? RouteParams[Name] : never;
  /** A camera view: the phone is turned until a card with the name `shows` is visible. */
  isCameraView?: true;
  /** A text that only the rendered screen has; from its data, if it has any. */
  shows: Text;
}

/**
 * `signIn` pads the number to four digits, so 2 stands for 09120000002. Each different account
 * among the rows adds a journey with its own sign-in.
 */
const BUYER = 2;
/**
 * Needs a home of its own in the data, since `MyAdvertisements` must show a card that the next row
 * presses.
 */
const OWNER = 3;
/**
 * Needs a request in the data that it can open, for `RequestProfile`.
 */
const AGENT = 6;
/**
 * Needs a call request among its messages, and the edit button on the page of agency 1, through
 * which two more rows are reached.
 */
const MANAGER = 8;

/**
 * Must be the number of `BUYER`, as `UpdatePhoneNumber` shows that of the signed-in user. The
 * verification screens get it as a parameter.
 */
const phone_number = '09120000002';
/**
 * Without `as const`, `status` would have the type of any string instead of the one word.
 */
const signUpMode = { status: 'number', value: phone_number } as const;
/**
 * Mostly a step that leads on to the next form. `NormalUserUpdate` has it as the text to see
 * instead.
 */
const NEXT = 'ثبت و ادامه';
/**
 * Both pressed and looked for: the same text is on the agent's page and on the one behind it. What
 * tells them apart is that `visit` first waits for the new route to be on top.
 */
const REVIEW = /به من در .+ کمک کرد/;
/**
 * Accepts any count, as long as it opens the text and is written with the digits 0 to 9.
 */
const NEIGHBOURHOODS = /^\d+ محله/;
/**
 * Matches anywhere in a name, whatever the code of the home. As a step it presses the first card.
 */
const HOME_CARD = /کد آگهی/;
/**
 * Compared with the names of buttons, not with visible text. The distance must be in whole metres
 * and end the name: 120 fits, 1.5 doesn't. `turnTo` looks for it every 10 degrees, so a full turn
 * takes 36 tries.
 */
const AR_CARD = /فاصله از شما: \d+ متر$/;

/** How to open every screen with real data. Both the Android bundle's test and a journey in Chromium go through it. */
export const routes: { [Name in Place]: Row<Name> } = {
  ViewAdvertisements: { shows: /^نمایش \d+ از \d+ آگهی$/ },
  Home: { shows: 'ثبت نام رایگان' },
  NoInternet: { shows: 'اشکال در اتصال به اینترنت' },
  AdvertisementViewFilters: { shows: 'زمان درج آگهی' },
  Augmented: { isCameraView: true, shows: AR_CARD },
  NativeAugmented: { isCameraView: true, shows: AR_CARD },

  QuickLogin: { shows: 'ورود به حساب کاربری' },
  SignUpFirstStep: { shows: 'ثبت نام عضو جدید' },
  ValidationSignInSignUp: { params: { signUpMode }, shows: phone_number },
  LoginFirstStep: { shows: 'ورود با دریافت کد' },
  LoginSecondStep: { shows: 'فراموش کرده ام!' },
  LoginVerification: { params: { signUpMode }, shows: phone_number },
  ForgotPassword: { shows: 'بازیابی رمز عبور' },
  ResetPassword: { params: { phone_number, navigation_key: null }, shows: phone_number },

  Profile: { account: BUYER, shows: 'سارا رضایی' },
  NormalUserHomeProfile: { account: BUYER, shows: 'سارا رضایی' },
  NormalUserUpdate: { account: BUYER, shows: NEXT },
  UserOptions: { account: BUYER, shows: 'خروج از حساب کاربری' },
  UpdatePassword: { account: BUYER, shows: 'تغییر رمز عبور ثابت' },
  UpdateEmail: { account: BUYER, shows: 'demo2@varno.example' },
  VerifyUpdateEmail: {
    account: BUYER,
    params: { email: 'sara@varno.example', navigation_key: null },
    shows: 'sara@varno.example',
  },
  UpdatePhoneNumber: { account: BUYER, shows: phone_number },
  VerifyUpdatePhoneNumber: { account: BUYER, params: { phone_number, navigation_key: null }, shows: phone_number },
  Messages: { account: MANAGER, shows: 'سارا رضایی درخواست تماس نموده است' },

  LikedAdvertisements: { account: BUYER, shows: HOME_CARD },
  AdvertisementProfile: { account: BUYER, link: '/fa/listing/1001', shows: 'کد آگهی: 1001' },
  AdvertisementProfileImageGallery: { from: 'AdvertisementProfile', steps: ['تصویر ملک'], shows: /^1 \/ \d+$/ },
  ReportProblem: { from: 'AdvertisementProfile', steps: ['گزارش اشکال آگهی'], shows: 'ملک آگهی شده دیگر موجود نیست' },
  MyAdvertisements: { account: OWNER, shows: HOME_CARD },
  ManageAdvertisementProfile: { from: 'MyAdvertisements', steps: [HOME_CARD], shows: 'آمار بازدید و جستجو' },

  CreateAdvertisement: { account: OWNER, shows: 'ثبت سریع آگهی' },
  AddAdvertisementSecondStep: { from: 'CreateAdvertisement', steps: ['ثبت آگهی رایگان'], shows: 'مشارکت در ساخت' },
  AddAdvertisementThirdStep: { from: 'AddAdvertisementSecondStep', steps: ['فروش', NEXT], shows: 'آپارتمان' },
  AddAdvertisementFourthStep: { from: 'AddAdvertisementThirdStep', steps: ['آپارتمان', NEXT], shows: 'مسکونی' },
  SearchCityAndRegionFirstStep: { from: 'AddAdvertisementFourthStep', steps: ['مسکونی', NEXT], shows: 'تهران' },
  AddAdvertisementFifthStep: {
    from: 'SearchCityAndRegionFirstStep',
    steps: ['تهران', 'الهیه (تهران)'],
    shows: 'موقعیت ملک',
  },
  AddAdvertisementSixthStep: {
    from: 'AddAdvertisementFifthStep',
    steps: ['موقعیت فعلی من', NEXT],
    shows: 'تعداد اتاق خواب',
  },
  AdvertisementSeventhStep: { from: 'AddAdvertisementFifthStep', shows: 'افزودن عکس' },
  AdvertisementEighthStep: { from: 'ManageAdvertisementProfile', shows: 'آگهی شما با موفقیت در سیستم ثبت گردید' },

  RequestComponent: { account: BUYER, shows: 'آگهی برای شما پیدا شد' },
  RequestStatistics: { from: 'RequestComponent', steps: [/مشاهده نتایج/], shows: 'خرید، آپارتمان' },
  RequestAdvertisements: { from: 'RequestStatistics', steps: [/کاملا مطابق/], shows: /^1\/\d+$/ },
  AgentsList: { account: BUYER, params: { requestId: 1 }, shows: /^\(\d+ نظر\)$/ },
  AgentRequestFilter: { account: AGENT, shows: 'نوع درخواست' },
  RequestProfile: { account: AGENT, steps: [/^درخواست/, /مشاهده درخواست/], shows: 'محله های درخواستی' },
  RequestSecondStep: { account: OWNER, steps: ['درخواست', 'ثبت درخواست ملک'], shows: 'به دنبال چه هستید؟' },
  RequestThirdStep: { from: 'RequestSecondStep', steps: ['خرید', NEXT], shows: 'مسکونی' },
  RequestFourthStep: { from: 'RequestThirdStep', steps: ['مسکونی', NEXT], shows: 'آپارتمان' },
  RequestFifthStep: { from: 'RequestFourthStep', steps: ['آپارتمان', NEXT], shows: NEIGHBOURHOODS },
  RequestSixthStep: { from: 'RequestFifthStep', shows: 'مشخصات مطلوب شما' },
  RequestSeventhStep: { from: 'RequestSixthStep', steps: [NEXT], shows: 'ثبت نهایی درخواست' },

  AgentProfile: { account: BUYER, link: '/fa/agent/2', shows: 'کد مشاور: 2' },
  AgentReviewList: { from: 'AgentProfile', steps: [/مشاهده همه نظرات/], shows: REVIEW },
  AgentReviewShow: { from: 'AgentProfile', steps: [REVIEW], shows: REVIEW },
  AgentAdvertisementsList: { from: 'AgentProfile', steps: [/مشاهده همه آگهی ها/], shows: HOME_CARD },
  CreateAgentForm: { account: OWNER, shows: 'آپلود تصویر کارت ملی' },
  CreateAgentSelectCity: { account: OWNER, shows: 'مشهد' },
  CreateAgentSelectRegion: { account: AGENT, shows: NEIGHBOURHOODS },
  SelectRegionsTab: { from: 'CreateAgentSelectCity', steps: ['تهران'], shows: NEIGHBOURHOODS },

  AgentAgencyList: { shows: 'مشاورین و آژانس های املاک این محدوده' },
  SelectAgentAgencyTab: { shows: 'فیلترها' },
  AgentFilter: { from: 'AgentAgencyList', steps: ['فیلترها'], shows: 'مشاور مسلط به زبان' },

  AgencyProfile: { account: MANAGER, link: '/fa/agency/1', shows: 'کد آژانس: 1' },
  AgentList: { from: 'AgencyProfile', steps: ['مشاهده همه مشاورین'], shows: 'مدیر آژانس' },
  AgencyAdvertisementList: { from: 'AgencyProfile', steps: [/مشاهده همه آگهی ها/], shows: HOME_CARD },
  CreateAgencyForm: { from: 'AgencyProfile', steps: ['ویرایش'], shows: 'حذف لوگو' },
  CreateAgencyAddress: {
    from: 'CreateAgencyForm',
    steps: [/افزودن آدرس آژانس/, 'تهران', 'الهیه (تهران)'],
    shows: /^با جابجایی پین/,
  },
  AgencyConfirmation: { shows: 'آژانس شما موقتا در سیستم ثبت گردید' },

  Packages: { from: 'RequestComponent', steps: [/ارتقا$/], shows: '90,000 تومان' },
  AgentInvoice: { from: 'Packages', steps: ['انتخاب'], shows: '99,000 تومان' },
  Transactions: { account: BUYER, shows: '#100200300' },
  Invoices: { account: BUYER, shows: 'بسته درخواست ملک ویژه' },
  RechargeBalance: { account: BUYER, shows: '4,800,000 تومان' },
};
