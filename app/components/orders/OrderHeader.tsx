import { BillPicture } from 'app/assets/order/pictures'
import { AdaptStyleSheet, getPlatformFontStyle, pxToDp } from 'app/utils'
import { Text } from 'design-kit'
import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, TouchableOpacity, View } from 'react-native'
import { Card } from '../layout/Card'
import { type Outcome, ResultPicture } from './ResultPicture'

/** The first word that occurs in a status decides. */
const OUTCOMES: [string, Outcome][] = [
  ['unsuccess', 'fail'],
  ['refunded', 'fail'],
  ['success', 'success'],
  ['complete', 'success'],
  ['processing', 'pending'],
  ['pending', 'pending'],
  ['fail', 'fail'],
  ['close', 'fail'],
  ['cancelled', 'fail'],
  ['waiting to pay', 'pending'],
  ['waiting to receive', 'pending'],
  ['declined', 'fail'],
  ['expired', 'fail'],
  ['book', 'pending'],
  ['to be awarded', 'pending'],
  ['risk rejection', 'fail'],
]

/** The outcome that an order's status text names; a text without any of these words counts as a success. */
export function outcomeOf(status: string): Outcome {
  const text = status.toLowerCase()
  return OUTCOMES.find(([word]) => text.includes(word))?.[1] ?? 'success'
}

export type OrderHeaderProps = {
  /** The address of the order's picture; overrides `localRequire`. */
  url?: string
  localRequire?: ImageSourcePropType
  /** Used without both: a component, 40 wide. */
  fallback?: ReactNode
  title?: string
  /** Ready to be shown. */
  amount?: string
  /** "successful" when missing. */
  orderStatusDesc?: string | null
  /** Chooses the icon beside the status; by default the words of the status do. */
  outcome?: Outcome | 'unknown'
  /** Hides the status, until the order has loaded. */
  hidesStatus?: boolean
  orderStatusEvent?: () => void
  /** Under the status, inside the card. */
  children?: ReactNode
}

type Layout = {
  /** Turns the design size of a text into the one on screen. */
  scale: (size: number) => number
  paddingBottom: number
  statusMarginBottom: number
}

function OrderHeader({ layout, ...props }: OrderHeaderProps & { layout: Layout }) {
  const { url, localRequire, fallback, title, amount, orderStatusDesc, hidesStatus, orderStatusEvent, children } = props
  const { scale, paddingBottom, statusMarginBottom } = layout
  const status = orderStatusDesc ?? 'successful'
  const { outcome = outcomeOf(status) } = props
  const picture = url ? { uri: url } : localRequire

  return (
    <View style={styles.header}>
      <View style={styles.picture}>
        {picture ? <Image source={picture} style={styles.image} /> : (fallback ?? <BillPicture size={pxToDp(40)} />)}
      </View>
      <Card width="100%" alignItems="center" marginTop="spacingX10" padding="spacingX10" style={{ paddingBottom }}>
        <Text color="colorTextMain" textAlign="center" style={[styles.title, { fontSize: scale(14) }]}>
          {title}
        </Text>
        <Text
          color="colorTextMain"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.amount, { fontSize: scale(32) }]}
        >
          {amount}
        </Text>
        {!hidesStatus && (
          <TouchableOpacity
            accessible={!!orderStatusEvent}
            accessibilityRole={orderStatusEvent && 'button'}
            activeOpacity={0.9}
            hitSlop={14}
            onPress={() => orderStatusEvent?.()}
            style={[styles.status, { marginBottom: statusMarginBottom }]}
          >
            {status !== '' && outcome !== 'unknown' && <ResultPicture name={outcome} size={16} />}
            <Text style={[styles.statusText, { fontSize: scale(14), lineHeight: scale(16) }]}>
              {status || 'successful'}
            </Text>
          </TouchableOpacity>
        )}
        {children}
      </Card>
    </View>
  )
}

/** The head of a result page: the order's picture on a card with its amount and status. */
export const OrderResultHeader = (props: OrderHeaderProps) => (
  <OrderHeader {...props} layout={{ scale: size => size, paddingBottom: pxToDp(20), statusMarginBottom: 0 }} />
)

/** The same for a detail page, whose rows follow closely. */
export const OrderDetailHeader = (props: OrderHeaderProps) => (
  <OrderHeader {...props} layout={{ scale: pxToDp, paddingBottom: pxToDp(8), statusMarginBottom: pxToDp(8) }} />
)

const styles = AdaptStyleSheet.create({
  header: { width: '100%', alignItems: 'center' },
  picture: { position: 'absolute', top: 0, zIndex: 1 },
  image: { width: 40, height: 40 },
  title: { marginTop: 8 },
  amount: { marginTop: 6, maxWidth: '100%', textAlign: 'center', fontFamily: 'KovaloNum-Bold' },
  status: { marginTop: 8, flexDirection: 'row', alignItems: 'center', gap: pxToDp(2) },
  statusText: { color: '#858a8f', ...getPlatformFontStyle('400') },
})
