/*
 * Draws the guarantor boost screen from one server reply. `useBoostHome` gets the query and the
 * mapper, and the mapped page in `home.data` feeds the banner, the offer, the requirements and the
 * row for the latest application. The main button goes through `press` of `useBoostStart`, while
 * the banner and the row open their links through `pressFor`. The signature dialog has two ways
 * in: the effect, at most once per mount, and the banner's info icon, as often as it is pressed.
 */
import type { Navigation } from 'app/bridge'
import { useTheme } from 'design-kit'
import { useEffect, useRef } from 'react'
import { queryGuarantorAgreementHome } from '../../api'
import { CHANNEL_ENUM } from '../../shared/channels'
import { useIsScreenInFront } from '../../shared/useIsScreenInFront'
import { BoostBanner, BoostOffer, BoostPage, BoostRequirements, useBoostHome } from '../boost/BoostPage'
import { useBoostStart } from '../boost/useBoostStart'
import { CardRow } from '../components/cards'
import { pressFor } from '../links'
import { showGuarantorAwaitingSignatureModal } from './awaitingSignature'
import { mapGuarantorAgreementHomeToPageDTO, useGuarantorBoostPalette } from './model'

/**
 * Also serves as the jump options of `pressFor`, where `channelEnum` counts only for a result link
 * that carries no channel of its own.
 */
const BOOST = {
  channelEnum: CHANNEL_ENUM.GUARANTOR_INCREASE_AMOUNT,
  fromPage: 'BusinessLoanGuarantorStatus',
  moduleName: 'BusinessLoanAddGuaranteeClick',
}

/**
 * Keyed by the mapper's `fallbackIcon`: a page in WAITING_SIGN has 'schedule' and so gets
 * 'Schedule'. A button with its own `iconUrl` has no fallback icon and is given the 'add' glyph.
 */
const GLYPHS = { add: 'add', loading: 'loading', schedule: 'Schedule', assets: 'Assets' } as const

/** Raises the limit by naming a guarantor: the requirements, and the status of the request. */
export default function BusinessLoanGuarantorStatus({ navigation }: { navigation: Navigation }) {
  const theme = useTheme()
  const palette = useGuarantorBoostPalette(theme, theme.theme === 'dark')
  const isInFront = useIsScreenInFront()
  const home = useBoostHome(navigation, queryGuarantorAgreementHome, mapGuarantorAgreementHomeToPageDTO)
  const { press, isBusy } = useBoostStart(navigation, BOOST)
  // A ref, because setting it must not render again, and it has to outlast a reload that brings a
  // new `page`.
  const hasReminded = useRef(false)
  const page = home.data
  const { statusBanner: banner, awaitingSignatureModal: modal, latestGuarantorInfo: latest } = page ?? {}

  useEffect(() => {
    // If the page arrives while another screen is in front, nothing is marked as shown. The effect
    // runs again when `isInFront` changes, and the reminder comes then.
    if (page?.statusCode !== 'WAITING_SIGN' || !modal || !isInFront || hasReminded.current) return
    hasReminded.current = true
    showGuarantorAwaitingSignatureModal(modal)
  }, [page, isInFront])

  return (
    <BoostPage title="Guarantor Boost" navigation={navigation} home={home}>
      {page && (
        <>
          {banner && (
            <BoostBanner
              banner={banner}
              palette={palette}
              onPress={pressFor(banner.jumpUrl, navigation, BOOST)}
              onInfo={banner.showInfoIcon && modal ? () => showGuarantorAwaitingSignatureModal(modal) : undefined}
            />
          )}
          <BoostOffer
            amount={page.amountRange}
            description={page.guarantorLimitDesc}
            button={{
              ...page.mainButton,
              isEnabled: page.mainButton.clickable && !isBusy,
              glyph: GLYPHS[page.mainButton.fallbackIcon ?? 'add'],
            }}
            palette={palette}
            onPress={() => void press(page.mainButton.jumpUrl)}
          />
          <BoostRequirements {...page.requirements} palette={palette} />
          {latest && (
            <CardRow
              title={latest.title ?? 'Latest guarantor application'}
              onPress={pressFor(latest.jumpUrl, navigation, BOOST)}
            />
          )}
        </>
      )}
    </BoostPage>
  )
}
