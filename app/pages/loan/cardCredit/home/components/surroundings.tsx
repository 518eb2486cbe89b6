/*
 * Holds the parts around the card's main content: the menu with the agreements, the row of quick
 * actions and the advertisements. The menu and the quick actions keep no state and turn a tap into
 * a navigation or a callback. The advertisement section records the outcome of every slot and uses
 * that record to decide on its heading, its height and which slots stay mounted.
 */
import type { Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { AgreementType, LOAN_PRODUCT } from 'app/constants'
import { Box, IconFont, type IconFontProps, isIOS, Popover, px, useTheme } from 'design-kit'
import { Fragment, useState } from 'react'
import { Pressable } from 'react-native'
import { HostAd } from '../../../components/HostAd'
import { useLoanAccent } from '../../../components/LoanButton'
import { Heading, Note } from '../../../repayment'
import { BILL_AGREEMENT_PATH, openLoanCreditWebProtocol } from '../../opening'

/** The "more" button. Its menu opens the agreements. */
export function Protocol({ navigation }: { navigation: Navigation }) {
  const color = useTheme().colors.colorTextMain
  // `open` chooses by position, so a change of order here needs the same change there.
  const items = [
    { title: 'Terms and conditions', icon: <IconFont name="Agreements" size={px(18)} color={color} /> },
    { title: 'Automatic debit mandate', icon: <IconFont name="Schedule" size={px(18)} color={color} /> },
  ]
  const open = ({ index }: { index: number }) => {
    // The terms are a web page of the bank, while the mandate below is a screen of the app.
    if (index === 0) return openLoanCreditWebProtocol(BILL_AGREEMENT_PATH)
    navigation.navigate('AgreementCommonPage', {
      loanProduct: LOAN_PRODUCT.KOVALO_CARD,
      showTitle: true,
      title: 'AUTOMATIC DEBIT MANDATE',
      agreementTypes: [AgreementType.DEDUCTION_AGREEMENT],
    })
  }
  return (
    <Popover.Items accessibilityLabel="More" placement="bottom-right" width={px(230)} items={items} clickItem={open}>
      <IconFont name="more" size={px(24)} color={color} />
    </Popover.Items>
  )
}

interface QuickAction<Key> {
  /**
   * Serves as the React key and as the argument of `onPress`, so it must be unique within the
   * entries.
   */
  key: Key
  icon: IconFontProps['name']
  /**
   * The two texts must differ, because each is the React key of its own line. Joined by a space,
   * they form the button's spoken label.
   */
  lines: readonly [string, string]
}

/**
 * `Key` is inferred from the entries, so the caller's `onPress` receives its own set of names
 * instead of a plain string.
 */
export function CardFunction<Key extends string>(props: {
  entries: readonly QuickAction<Key>[]
  onPress: (key: Key) => void
}) {
  const accent = useLoanAccent()
  return (
    <Card flexDirection="row" alignItems="center" paddingHorizontal="spacingNull">
      {props.entries.map(({ key, icon, lines }, index) => (
        <Fragment key={key}>
          {index > 0 && <Box width={1} height={px(40)} style={{ backgroundColor: '#EDEDED' }} />}
          <Pressable
            accessibilityRole="button"
            aria-label={lines.join(' ')}
            style={{ flex: 1, alignItems: 'center' }}
            onPress={() => props.onPress(key)}
          >
            <IconFont name={icon} size={px(28)} color={accent} style={{ marginBottom: px(4) }} />
            {lines.map(line => (
              <Note key={line} color="colorTextMain" numberOfLines={1}>
                {line}
              </Note>
            ))}
          </Pressable>
        </Fragment>
      ))}
    </Card>
  )
}

/**
 * An id per platform, with the height the slot takes before `px` scales it.
 */
const SLOTS = [
  { ios: '17358A0036334303AAB75CAD8DBF2C52', android: '613148B3ADBF4EC4875AA7E633C2D131', height: 59 },
  { ios: '62FE04CD1B314243A7EE7AFA6A7AC108', android: 'E9E2A97DC89141939B5A852058F7B4FA', height: 80 },
]

/** Takes no room until an advertisement has loaded. */
export function CardAdSection() {
  // By slot id: true after a load, false after a failure, and no entry while the outcome is open.
  const [hasLoaded, setHasLoaded] = useState<Record<string, boolean>>({})
  // One loaded slot is enough to open the section.
  const isShown = Object.values(hasLoaded).includes(true)
  return (
    <Box gap="spacingX6" overflow="hidden" height={isShown ? undefined : 0}>
      {isShown && <Heading>About VeltoPay</Heading>}
      {SLOTS.map(({ ios, android, height }) => {
        const slotId = isIOS() ? ios : android
        // The updater form matters, since two slots may report before the next render and a plain
        // spread of `hasLoaded` would lose one outcome.
        const report = (outcome: boolean) => () => setHasLoaded(known => ({ ...known, [slotId]: outcome }))
        // Compares with false, because a slot without an entry must be mounted in order to load at
        // all.
        if (hasLoaded[slotId] === false) return null
        return (
          <HostAd
            key={slotId}
            slotId={slotId}
            style={{ height: px(height) }}
            onViewSuccess={report(true)}
            onViewFailToLoad={report(false)}
          />
        )
      })}
    </Box>
  )
}
