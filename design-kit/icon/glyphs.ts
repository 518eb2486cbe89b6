/*
 * Holds the table from glyph names to drawings, which `IconFont` reads and from which the type of
 * valid names is derived. Outline glyphs are Lucide components, each imported from its own module
 * so that the package's full index isn't loaded. Solid glyphs are SVG path strings, put together
 * from a base shape and a mark where several glyphs share them. The marks count on being joined to
 * their base in one string and drawn with the even-odd fill rule.
 */
import type { LucideIcon } from 'lucide-react-native'
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right'
import BadgePercent from 'lucide-react-native/icons/badge-percent'
import BanknoteArrowDown from 'lucide-react-native/icons/banknote-arrow-down'
import Bell from 'lucide-react-native/icons/bell'
import BookUser from 'lucide-react-native/icons/book-user'
import Calendar from 'lucide-react-native/icons/calendar'
import ChartNoAxesColumnIncreasing from 'lucide-react-native/icons/chart-no-axes-column-increasing'
import Check from 'lucide-react-native/icons/check'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import Circle from 'lucide-react-native/icons/circle'
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import CircleCheck from 'lucide-react-native/icons/circle-check'
import CirclePlus from 'lucide-react-native/icons/circle-plus'
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark'
import CircleX from 'lucide-react-native/icons/circle-x'
import Clock from 'lucide-react-native/icons/clock'
import Contact from 'lucide-react-native/icons/contact'
import Copy from 'lucide-react-native/icons/copy'
import Download from 'lucide-react-native/icons/download'
import Ellipsis from 'lucide-react-native/icons/ellipsis'
import Eye from 'lucide-react-native/icons/eye'
import EyeOff from 'lucide-react-native/icons/eye-off'
import FilePen from 'lucide-react-native/icons/file-pen'
import FileText from 'lucide-react-native/icons/file-text'
import Funnel from 'lucide-react-native/icons/funnel'
import Headset from 'lucide-react-native/icons/headset'
import Info from 'lucide-react-native/icons/info'
import LoaderCircle from 'lucide-react-native/icons/loader-circle'
import Lock from 'lucide-react-native/icons/lock'
import LockOpen from 'lucide-react-native/icons/lock-open'
import Mail from 'lucide-react-native/icons/mail'
import Menu from 'lucide-react-native/icons/menu'
import Phone from 'lucide-react-native/icons/phone'
import PiggyBank from 'lucide-react-native/icons/piggy-bank'
import Plus from 'lucide-react-native/icons/plus'
import ReceiptText from 'lucide-react-native/icons/receipt-text'
import RefreshCw from 'lucide-react-native/icons/refresh-cw'
import Search from 'lucide-react-native/icons/search'
import Settings from 'lucide-react-native/icons/settings'
import Share from 'lucide-react-native/icons/share-2'
import ShieldCheck from 'lucide-react-native/icons/shield-check'
import Square from 'lucide-react-native/icons/square'
import SquarePen from 'lucide-react-native/icons/square-pen'
import TrendingUp from 'lucide-react-native/icons/trending-up'
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import User from 'lucide-react-native/icons/user'
import Users from 'lucide-react-native/icons/users'
import Wallet from 'lucide-react-native/icons/wallet'
import WifiOff from 'lucide-react-native/icons/wifi-off'
import X from 'lucide-react-native/icons/x'

/**
 * A glyph is an outline icon, or the paths of a solid shape in a 24 by 24 square. A mark inside a solid shape is cut
 * out of it (the even-odd rule), so that it shows the surface behind, whatever the theme.
 */
export type SolidGlyph = readonly string[]
/**
 * `IconFont` tells the two kinds apart by `Array.isArray`, so a single path needs its array too.
 * It also uses the paths as React keys, so one glyph must not hold the same string twice.
 */
export type GlyphShape = LucideIcon | SolidGlyph

/**
 * A circle around (12, 12) with radius 10.5, made of two half arcs because a single SVG arc can't
 * end where it starts. It leaves 1.5 units free on each side.
 */
const disc = 'M12 1.5a10.5 10.5 0 1 1 0 21a10.5 10.5 0 0 1 0-21z'
/**
 * A square from 2.5 to 21.5 with corners of radius 3.5. The marks below are placed around the
 * middle of the 24-unit square, so they fit this shape as well as the disc.
 */
const plate = 'M6 2.5h12a3.5 3.5 0 0 1 3.5 3.5v12a3.5 3.5 0 0 1-3.5 3.5H6A3.5 3.5 0 0 1 2.5 18V6A3.5 3.5 0 0 1 6 2.5z'
/**
 * One closed outline that goes around both strokes, with arcs of radius 1 as rounded ends.
 */
const tick =
  'M6.89 13.11L9.99 16.21A1 1 0 0 0 11.44 16.17L17.14 9.87A1 1 0 0 0 15.66 8.53L10.66 14.05L8.31 11.69A1 1 0 0 0 6.89 13.11z'
/**
 * A single outline around all four arms. Two crossing bars as separate subpaths would overlap in
 * the middle, and the even-odd rule would fill that spot with ink again.
 */
const cross =
  'M12 13.34L14.44 15.78A.95 .95 0 0 0 15.78 14.44L13.34 12L15.78 9.56A.95 .95 0 0 0 14.44 8.22L12 10.66L9.56 8.22A.95 .95 0 0 0 8.22 9.56L10.66 12L8.22 14.44A.95 .95 0 0 0 9.56 15.78z'
/**
 * Both hands in one outline, 1.9 units thick, for the same reason as the cross: they meet at the
 * centre, where an overlap would be filled.
 */
const clockHands =
  'M11.05 6.8L11.05 12.3A.95 .95 0 0 0 11.54 13.13L14.94 15.03A.95 .95 0 0 0 15.86 13.37L12.95 11.74L12.95 6.8A.95 .95 0 0 0 11.05 6.8z'
/**
 * A bar from y = 6.5 to 13.5 and a dot from 15.2 to 17.7. The two subpaths don't touch, so both
 * are cut out.
 */
const exclamationMark = 'M11 7.5a1 1 0 0 1 2 0v5a1 1 0 0 1-2 0zM12 15.2a1.25 1.25 0 1 1 0 2.5a1.25 1.25 0 0 1 0-2.5z'
/**
 * The exclamation mark turned by 180 degrees around (12, 12): its dot, from 15.2 to 17.7 there,
 * lies from 6.3 to 8.8 here. A change to one should be carried over to the other if they are to
 * match.
 */
const letterI = 'M11 11.5a1 1 0 0 1 2 0v5a1 1 0 0 1-2 0zM12 6.3a1.25 1.25 0 1 1 0 2.5a1.25 1.25 0 0 1 0-2.5z'
/**
 * The tip is at y = 6.2; the stem is 3 units wide and ends in a half circle that reaches y = 18.5.
 */
const upArrow = 'M12 6.2l4.8 5.2h-3.3v5.6a1.5 1.5 0 0 1-3 0v-5.6H7.2z'
/**
 * The second subpath is the small field enclosed by the four strokes. A point there lies inside
 * the plate, the outline and this field, which makes three, an odd number, so it is inked. Without
 * the subpath the middle of the sign would be a hole.
 */
const hash =
  'M8.5 6.5h1.8v2.7h3.4V6.5h1.8v2.7h2.5V11h-2.5v2H18v1.8h-2.5v2.7h-1.8v-2.7h-3.4v2.7H8.5v-2.7H6V13h2.5v-2H6V9.2h2.5zM10.3 11h3.4v2h-3.4z'
/**
 * The stem ends at x = 9.9 and the angled stroke begins at about 10.7. The gap matters, since any
 * overlap of the two subpaths would be filled instead of cut out.
 */
const letterK =
  'M7.5 7.2L7.5 16.8A1.2 1.2 0 0 0 9.9 16.8L9.9 7.2A1.2 1.2 0 0 0 7.5 7.2zM15.09 6.42L10.99 11.22A1.2 1.2 0 0 0 10.99 12.78L15.09 17.58A1.2 1.2 0 0 0 16.91 16.02L13.48 12L16.91 7.98A1.2 1.2 0 0 0 15.09 6.42z'

/**
 * Joined with `+` into one string, not listed as two paths: the even-odd rule works within a
 * single path. As an entry of its own, the tick would be painted over the disc in the same colour
 * and vanish.
 */
const tickedDisc = [disc + tick]
const tickedBox = [plate + tick]

/**
 * `satisfies` checks each entry's shape while the exact keys survive for `GlyphName`. Keys are
 * case-sensitive, and several may share a drawing: `Arrowdown` and `down` are both `ChevronDown`.
 * `IconFont` accepts other strings too, so after a key is removed, a use of it there still
 * compiles but draws nothing. `LockFill` keeps its shackle in a second path because it reaches
 * down to y = 11 while the body starts at y = 10; in one path that overlap would become a hole.
 */
export const glyphs = {
  AddOutline: CirclePlus,
  Addressbook: BookUser,
  Agreements: FileText,
  ArrowCenterRight: ChevronRight,
  ArrowFill: ['M5.6 8.5h12.8a1 1 0 0 1 .75 1.66l-6.4 7.2a1 1 0 0 1-1.5 0l-6.4-7.2A1 1 0 0 1 5.6 8.5z'],
  ArrowRight: ChevronRight,
  ArrowUp: ChevronUp,
  Arrowdown: ChevronDown,
  Assets: Wallet,
  AutoSave: PiggyBank,
  Calendar,
  CheckboxFill: tickedBox,
  CheckboxOutline: Square,
  CircleFill: [`${disc}M12 7.8a4.2 4.2 0 1 1 0 8.4a4.2 4.2 0 0 1 0-8.4z`],
  CircleOutline: Circle,
  CloseFill: [disc + cross],
  Contactperson: Contact,
  Copy,
  CouponsFill: [
    'M4 4.5h16a2 2 0 0 1 2 2V9a3 3 0 0 0 0 6v2.5a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V15a3 3 0 0 0 0-6V6.5a2 2 0 0 1 2-2zM14 7.5v2h1.8v-2zM14 11v2h1.8v-2zM14 14.5v2h1.8v-2z',
  ],
  CustomerService: Headset,
  DataEdit: FilePen,
  Download,
  Edit: SquarePen,
  EditFill: [
    'M14.1 5.2l4.7 4.7L8.2 20.5l-5.3 1.3a.6 .6 0 0 1-.7-.7l1.3-5.3zM15.4 3.9l1.2-1.2a2.6 2.6 0 0 1 3.7 0l1 1a2.6 2.6 0 0 1 0 3.7l-1.2 1.2z',
  ],
  EmailOutline: Mail,
  Exchange: ArrowLeftRight,
  Friends: Users,
  Grow: TrendingUp,
  InformationFill: [disc + letterI],
  InformationLine: Info,
  InformationOutline: Info,
  InterestSet: BadgePercent,
  LoanFill: [
    'M4 5h16a2.5 2.5 0 0 1 2.5 2.5v9A2.5 2.5 0 0 1 20 19H4a2.5 2.5 0 0 1-2.5-2.5v-9A2.5 2.5 0 0 1 4 5zM12 8.8a3.2 3.2 0 1 0 0 6.4a3.2 3.2 0 0 0 0-6.4zM5.5 10.9a1.1 1.1 0 1 0 0 2.2a1.1 1.1 0 0 0 0-2.2zM18.5 10.9a1.1 1.1 0 1 0 0 2.2a1.1 1.1 0 0 0 0-2.2z',
  ],
  Lock,
  LockFill: [
    'M6 10h12a2.5 2.5 0 0 1 2.5 2.5v7A2.5 2.5 0 0 1 18 22H6a2.5 2.5 0 0 1-2.5-2.5v-7A2.5 2.5 0 0 1 6 10zM12 13.6a1.6 1.6 0 0 0-.9 2.9v1.6a.9 .9 0 0 0 1.8 0v-1.6a1.6 1.6 0 0 0-.9-2.9z',
    'M6.2 11V7.3a5.8 5.8 0 0 1 11.6 0V11h-2.1V7.3a3.7 3.7 0 0 0-7.4 0V11z',
  ],
  Logo: [disc + letterK],
  Menu,
  NoNetwork: WifiOff,
  PhoneOutline: Phone,
  PositionFill: [
    'M12 1.5a8.5 8.5 0 0 1 8.5 8.5c0 4.8-4.6 9.6-7.3 12.1a1.8 1.8 0 0 1-2.4 0C8.1 19.6 3.5 14.8 3.5 10A8.5 8.5 0 0 1 12 1.5zM12 6.8a3.2 3.2 0 1 0 0 6.4a3.2 3.2 0 0 0 0-6.4z',
  ],
  Question: CircleQuestionMark,
  Refresh: RefreshCw,
  Schedule: Clock,
  Security: ShieldCheck,
  SelectedFill: tickedDisc,
  Settings,
  ThumbupFill: [
    'M2 11.5a1.5 1.5 0 0 1 1.5-1.5h2.5v12H3.5A1.5 1.5 0 0 1 2 20.5z',
    'M7.5 10.2l4.2-7.8a1 1 0 0 1 1-.5a3 3 0 0 1 2.5 3.8L14.3 9h5.5a2.2 2.2 0 0 1 2.1 2.8l-2.4 8.5A2.3 2.3 0 0 1 17.3 22H7.5z',
  ],
  TransactionHistory: ReceiptText,
  USSDFill: [plate + hash],
  Unlock: LockOpen,
  UpdateFill: [disc + upArrow],
  WarningOutline: TriangleAlert,
  Withdraw: BanknoteArrowDown,
  add: Plus,
  arrowLeft: ChevronLeft,
  checkCircleFilled: tickedDisc,
  checkboxFilled: tickedBox,
  circle: Circle,
  close: X,
  closeCircle: CircleX,
  confirm: Check,
  down: ChevronDown,
  filter: Funnel,
  finance: ChartNoAxesColumnIncreasing,
  hide: EyeOff,
  information: Info,
  loading: LoaderCircle,
  me: User,
  more: Ellipsis,
  notification: Bell,
  questionCircle: CircleQuestionMark,
  right: ChevronRight,
  scheduleFilled: [disc + clockHands],
  search: Search,
  selected: CircleCheck,
  service: Headset,
  share: Share,
  show: Eye,
  singleSelectedFilled: tickedDisc,
  unselected: Square,
  up: ChevronUp,
  waringCircle: CircleAlert,
  warningFilled: [disc + exclamationMark],
} as const satisfies Record<string, GlyphShape>
