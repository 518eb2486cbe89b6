/*
 * Lets the member set the hours of the night in which transactions get additional checks, and turn
 * that protection on or off. For each end of the timeframe an edit wins over the saved hour, which
 * wins over the usual one. Picking an hour only records an edit in the shared settings hook; the
 * request goes out when the member submits and the hook supplies a face token. The order of the
 * hours list, not their numeric value, decides what comes before what, as a night may start at 23.
 */
import { openSelect } from 'app/bridge/picker'
import { numberFont, twoDigits, useOneAtATime } from 'app/utils'
import { Flex, IconFont, px, Text, Toast, useTheme } from 'design-kit'
import MoonStar from 'lucide-react-native/icons/moon-star'
import { Pressable } from 'react-native'
import { nightTradeProtection } from '../service'
import { GuardPage } from './components/GuardPage'
import { TipBox } from './components/TipBox'
import { FACE_SCENE, NIGHT_NOTES, NIGHT_TURNED_ON, WEB_PAGES } from './constants'
import { type GuardProps, useGuardSettings } from './useGuardSettings'

/** The hours of a night, in their order and as the server writes them. */
const HOURS = ['23', '0', '1', '2', '3', '4', '5', '6', '7']
/**
 * Stands in for a guard that is off, and for a saved hour the list does not contain.
 */
const USUAL = { timeBegin: '0', timeEnd: '6' }
type Timeframe = typeof USUAL

const labelOf = (hour: string) => `${twoDigits(hour)}:00`

/** Resolves with the selected hour, or with undefined if the member selects none. */
const pickHour = (hours: string[]) =>
  openSelect(
    'Select Time',
    hours.map(hour => ({ name: labelOf(hour) })),
  ).then(
    ({ entry }) => hours[entry?.[0] ?? -1],
    () => undefined,
  )

export default function NightGuard(props: GuardProps) {
  const { colors } = useTheme()
  const { run } = useOneAtATime()
  const guard = useGuardSettings<Timeframe>(props, {
    setting: 'nightProtectionSettings',
    scene: FACE_SCENE.NIGHT,
    turnedOn: NIGHT_TURNED_ON,
    turnedOff: 'Turned off ',
  })
  const saved = guard.settings.data?.nightProtectionSettings
  // Saved hours count only while the guard is on. If it is off, or an end is missing or empty, the
  // usual hour applies.
  const inForce = (end: keyof Timeframe) => (guard.guardOn && saved?.[end]) || USUAL[end]
  // A saved hour outside the list could not be located by the slices below, so it is replaced. A
  // saved start of '22', for example, shows as '0', which then differs from the hour in force and
  // counts as a modification.
  const chosen = (end: keyof Timeframe) =>
    guard.edits[end] ?? (HOURS.includes(inForce(end)) ? inForce(end) : USUAL[end])
  const timeBegin = chosen('timeBegin')
  const timeEnd = chosen('timeEnd')

  /** The start stays before the end. */
  async function selectTime(end: keyof Timeframe) {
    // With 0 to 6 chosen, the start may be 23, 0, 1, 2, 3, 4 or 5, and the end 1 to 7. The chosen
    // hour of the other end is left out, so a timeframe cannot be empty; 7 can never be picked as
    // start, nor 23 as end.
    const hours =
      end === 'timeBegin' ? HOURS.slice(0, HOURS.indexOf(timeEnd)) : HOURS.slice(HOURS.indexOf(timeBegin) + 1)
    const hour = await run(() => pickHour(hours))
    // A closed picker gives undefined and leaves the timeframe as it was. Midnight passes the test
    // because '0' is a non-empty string; as a number it would be lost.
    if (hour) guard.edit({ [end]: hour })
  }

  function submitAction() {
    // Compares with the saved hours themselves, not with those in force, so a replaced hour can be
    // saved without a further change.
    if (guard.guardOn && timeBegin === saved?.timeBegin && timeEnd === saved.timeEnd) {
      Toast.middle({ content: 'Please change the timeframe first' })
    } else if (guard.agreement.insist() && !guard.leavesToAuthenticate()) {
      // Reached only after the terms are accepted and no authentication is due. Both ends are sent
      // even if just one was edited.
      guard.save(faceToken => nightTradeProtection({ faceToken, timeBegin, timeEnd, status: '1', isBlackBox: true }))
    }
  }

  // Sends the saved timeframe, so edits that were never submitted are not stored by turning the
  // guard off.
  const turnOfAction = () =>
    guard.turnOff(faceToken =>
      nightTradeProtection({
        faceToken,
        timeBegin: saved?.timeBegin,
        timeEnd: saved?.timeEnd,
        status: '0',
        isBlackBox: true,
      }),
    )

  return (
    <GuardPage
      navigation={props.navigation}
      guard={guard}
      title="Night Protection"
      notes={NIGHT_NOTES}
      terms={{ name: 'Night Protection Terms', path: WEB_PAGES.NIGHT_TERMS }}
      hasModified={timeBegin !== inForce('timeBegin') || timeEnd !== inForce('timeEnd')}
      onSubmit={submitAction}
      onTurnOff={turnOfAction}
    >
      <TipBox
        icon={<MoonStar size={px(28)} color={colors.colorPrimary} />}
        tip="Transactions within the set timeframe will require additional security checks"
      >
        <Text variant="fontT3_M" color="colorTextMain" marginBottom="spacingX8">
          Timeframe Setting
        </Text>
        <Flex gap="spacingX6">
          <TimeButton hour={timeBegin} onPress={() => void selectTime('timeBegin')} />
          <Text variant="fontT3" color="colorTextNormal">
            to
          </Text>
          <TimeButton hour={timeEnd} onPress={() => void selectTime('timeEnd')} />
        </Flex>
      </TipBox>
    </GuardPage>
  )
}

/**
 * Only shows the hour and reports the press; the hours on offer are worked out by the page when
 * the picker opens.
 */
function TimeButton({ hour, onPress }: { hour: string; onPress: () => void }) {
  const { colors } = useTheme()
  return (
    <Pressable accessibilityRole="button" style={{ flex: 1 }} onPress={onPress}>
      <Flex
        height={px(49)}
        justifyContent="center"
        gap="spacingX3"
        borderRadius="borderRadiusX21"
        backgroundColor="colorBackgroundGray"
      >
        <Text style={numberFont(px(22), colors.colorPrimary)}>{labelOf(hour)}</Text>
        <IconFont name="Arrowdown" size={px(16)} color={colors.colorTextNormal} />
      </Flex>
    </Pressable>
  )
}
