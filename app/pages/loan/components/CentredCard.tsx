import { AdaptStyleSheet, mediumFont } from 'app/utils'
import { Box, IconFont, Overlay, palette, px, Text, type TextProps } from 'design-kit'
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

interface CentredCardProps {
  visible: boolean
  /** For the close mark and the back button. Without it there is no close mark, and the back button does nothing. */
  onClose?: () => void
  /** Only if the back button does something else than the close mark. */
  onBack?: () => void
  /** How black the backdrop is. */
  dim?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The frame of the loan screens' dialogs: a card in the middle of a dark backdrop. */
export function CentredCard({ visible, onClose, onBack = onClose, dim = 0.5, style, children }: CentredCardProps) {
  if (!visible) return null
  return (
    <Overlay statusBarTranslucent onBack={onBack}>
      <View style={[styles.backdrop, { backgroundColor: `rgba(0,0,0,${dim})` }]}>
        <Box backgroundColor="white" borderRadius="borderRadiusX12" style={[styles.card, style]}>
          {children}
          {onClose && (
            <IconFont
              name="close"
              size={px(24)}
              color={palette.grey}
              accessibilityLabel="Close"
              onPress={onClose}
              style={styles.close}
            />
          )}
        </Box>
      </View>
    </Overlay>
  )
}

export const CardTitle = ({ style, ...props }: TextProps) => (
  <Text accessibilityRole="header" color="colorTextMain" {...props} style={[styles.title, style]} />
)

export const CardText = ({ style, ...props }: TextProps) => (
  <Text color="colorTextNormal" {...props} style={[styles.text, style]} />
)

const styles = AdaptStyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
  card: { paddingHorizontal: 24, paddingVertical: 20 },
  close: { position: 'absolute', top: 12, right: 12 },
  title: { ...mediumFont(18), lineHeight: 28, marginTop: 12, textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 18, marginTop: 8, textAlign: 'center' },
})
