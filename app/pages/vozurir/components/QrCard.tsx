/*
 * Draws the card with the payment code in one of three faces, chosen by `qrState`: a notice
 * without a network, a notice that the code is stale, or the code itself. The last two can be
 * pressed to get a new code. A press is tracked and passed to the parent, which loads the code and
 * returns it through the props. Meanwhile a spinner replaces the stale notice or lies over the
 * code, and the card does not react.
 */
import { AdaptStyleSheet, mediumFont, pxToDp } from 'app/utils'
import { IconFont, Loading, Text } from 'design-kit'
import { TouchableOpacity, View } from 'react-native'
import QRCode from 'react-native-qrcode-svg'
import { trackZubiClick } from '../analytics'
import { FALLBACK_COPY, QR_CODE_EXPIRED, VOZURIR_THEME } from '../constants'
import { promotionOf, type QrState } from '../model'
import type { QrCode, QrCodeConfig } from '../service'
import { BadgePills } from './BadgePills'
import { PromoBanner } from './PromoBanner'

/**
 * Small enough to fit into the round badge over the code, which is 40 wide.
 */
const Spinner = () => <Loading size={pxToDp(18)} borderSize={pxToDp(2.5)} color={VOZURIR_THEME.primaryAction} />

interface FaceProps {
  icon: string
  title: string
  /**
   * Left out when the card merely offers to try again; then only the title shows.
   */
  hint?: string
}

/** Replaces the code. */
const Notice = ({ icon, title, hint }: FaceProps) => (
  <>
    <IconFont name={icon} size={pxToDp(32)} color={VOZURIR_THEME.primaryAction} />
    <Text style={styles.noticeTitle}>{title}</Text>
    {hint && <Text style={styles.noticeHint}>{hint}</Text>}
  </>
)

interface QrCardProps {
  config?: QrCodeConfig
  qrCodeDTO?: QrCode
  /**
   * Picks the face. The status inside `qrCodeDTO` only changes the wording of the stale one.
   */
  qrState: QrState
  /** The first code is loading. */
  loading: boolean
  /** A new code is loading: the card cannot be pressed. */
  refreshing?: boolean
  /**
   * Cannot be called while offline, as that face is not pressable.
   */
  onRefresh: () => void
}

/** The payment code that the rider scans, or the reason why it cannot show. */
export function QrCard({ config, qrCodeDTO, qrState, loading, refreshing = false, onRefresh }: QrCardProps) {
  // Each of the two states has its own event. A press in another state would still refresh, but
  // without being tracked.
  const press = () => {
    if (qrState === 'expired') trackZubiClick('zubi_qr_expired_click')
    else if (qrState === 'normal') trackZubiClick('zubi_qr_refresh_click')
    onRefresh()
  }
  // Only the server can say that a code has expired. Without an answer the card offers to try again.
  const isExpired = qrCodeDTO?.qrCodeStatus === QR_CODE_EXPIRED
  // With the status QR_CODE_EXPIRED the stale face shows the expired title and its hint. If
  // `qrState` is 'expired' but the status is another one or missing, it shows TAP_TO_REFRESH and
  // no hint.
  const staleTitle = isExpired ? FALLBACK_COPY.QR_EXPIRED_TITLE : FALLBACK_COPY.TAP_TO_REFRESH
  return (
    <View>
      <PromoBanner text={promotionOf(config)} />
      <View style={styles.body}>
        <Text accessibilityRole="header" style={styles.title}>
          {FALLBACK_COPY.QR_RECIPIENT_TITLE}
        </Text>
        <BadgePills config={config} icon="confirm" />
        {qrState === 'offline' ? (
          <View style={[styles.frame, styles.notice]}>
            <Notice icon="NoNetwork" title={FALLBACK_COPY.NO_NETWORK_TITLE} hint={FALLBACK_COPY.NO_NETWORK_HINT} />
          </View>
        ) : (
          <TouchableOpacity
            activeOpacity={0.6}
            accessibilityRole="button"
            accessibilityLabel={qrState === 'expired' ? staleTitle : FALLBACK_COPY.QR_REFRESH_HINT}
            disabled={refreshing}
            onPress={press}
          >
            {qrState === 'expired' ? (
              <View style={[styles.frame, styles.notice]}>
                {refreshing ? (
                  <Spinner />
                ) : (
                  <Notice
                    icon="Refresh"
                    title={staleTitle}
                    hint={isExpired ? FALLBACK_COPY.QR_EXPIRED_HINT : undefined}
                  />
                )}
              </View>
            ) : (
              <LiveCode text={qrCodeDTO?.qrCode} loading={loading} refreshing={refreshing} />
            )}
          </TouchableOpacity>
        )}
      </View>
    </View>
  )
}

/**
 * Shows at most one spinner. With a text, a refresh puts the badge over the old code, which stays
 * visible. Without a text, `loading` alone puts the spinner into the empty frame, while `loading`
 * and `refreshing` together show only the badge.
 */
function LiveCode({ text, loading, refreshing }: { text?: string; loading: boolean; refreshing: boolean }) {
  // The empty onError matters: without a handler the QR library throws during rendering when a
  // text cannot be encoded, while with one the code is just not drawn.
  return (
    <>
      <View style={styles.frame}>
        {text ? (
          <QRCode
            value={text}
            size={pxToDp(186)}
            color={VOZURIR_THEME.primaryText}
            backgroundColor="#FFFFFF"
            ecl="M"
            onError={() => {}}
          />
        ) : (
          loading && !refreshing && <Spinner />
        )}
        {refreshing && (
          <View style={styles.badge}>
            <Spinner />
          </View>
        )}
      </View>
      <Text style={styles.hint}>{FALLBACK_COPY.QR_REFRESH_HINT}</Text>
    </>
  )
}

/**
 * The faces take equal heights. The code needs 16 + 198 for its frame and 8 + 16 for the hint, 238
 * in all; the notice needs 28 + 198 + 12, also 238. Whoever changes one of these must adapt the
 * others. The frame leaves 6 of white on each side of the code, which is 186 wide.
 */
const styles = AdaptStyleSheet.create({
  body: {
    alignItems: 'center',
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: VOZURIR_THEME.cardBackground,
  },
  title: { textAlign: 'center', ...mediumFont(18, VOZURIR_THEME.primaryText) },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: 198,
    height: 198,
    marginTop: 16,
    borderRadius: 4,
    backgroundColor: '#FFFFFF',
  },
  /** Also takes the space of the code's hint, so that the layout below does not move. */
  notice: {
    marginTop: 28,
    marginBottom: 12,
    borderRadius: 12,
    backgroundColor: VOZURIR_THEME.illustrationBackground,
  },
  noticeTitle: { marginTop: 12, ...mediumFont(16, VOZURIR_THEME.primaryText, 'center') },
  noticeHint: { marginTop: 4, fontSize: 12, textAlign: 'center', color: VOZURIR_THEME.normalText },
  badge: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 40,
    backgroundColor: '#FFFFFF',
  },
  hint: { marginTop: 8, fontSize: 12, lineHeight: 16, textAlign: 'center', color: VOZURIR_THEME.assistText },
})
