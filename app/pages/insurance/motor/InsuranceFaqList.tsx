/*
 * Lists frequently asked questions, each of which folds and unfolds on its own. A phrase inside an
 * answer can be a link: the answer is cut around the phrase, and a press hands the address to a
 * callback, which opens it in a web view.
 */
import { pageToWebView } from 'app/bridge/links'
import { FormCard } from 'app/components/savings'
import { unlessFastClick } from 'app/utils'
import { Box, Flex, IconFont, px, Separator, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, type StyleProp, type TextStyle } from 'react-native'
import { CardTitle } from '../components/parts'
import type { Faq } from '../types'

interface LinksProps {
  text?: string
  /** Taken literally, in any case; each occurrence becomes a link. */
  highlightTerm?: string
  highlightTermUrl?: string
  /**
   * It receives highlightTermUrl as it stands, which may be undefined, so the callback must check
   * it.
   */
  callBack: (url?: string) => void
  defaultStyle?: StyleProp<TextStyle>
  highlightStyle?: StyleProp<TextStyle>
}

export function HighlightLinks(props: LinksProps) {
  const { text = '', highlightTerm, highlightTermUrl, callBack, defaultStyle, highlightStyle } = props
  // Special characters are escaped, so a phrase such as "(24/7)" matches itself and adds no
  // capture group. An empty phrase gives no pattern, and the text stays whole.
  const term = highlightTerm && new RegExp(`(${highlightTerm.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')})`, 'i')
  // Splitting by a pattern with one capture group keeps the matches, at the odd places. "Call us
  // or call us later" with the phrase "call us" gives '', 'Call us', ' or ', 'call us', ' later',
  // so places 1 and 3 become links. A second group in the pattern would break this alternation.
  const pieces = (term ? text.split(term) : [text]).map((piece, place) => ({ piece, place }))
  return (
    <Text variant="fontT2" color="colorTextNormal" style={defaultStyle}>
      {pieces.map(({ piece, place }) =>
        place % 2 === 0 ? (
          piece
        ) : (
          <Text
            key={place}
            role="link"
            variant="fontT2"
            color="colorPrimary"
            style={highlightStyle}
            onPress={() => callBack(highlightTermUrl)}
          >
            {piece}
          </Text>
        ),
      )}
    </Text>
  )
}

function Question({ faq: { question, answer, jumpText, jumpUrl } }: { faq: Faq }) {
  const { colors } = useTheme()
  // Every question starts unfolded, and its state is lost when the list unmounts.
  const [isFolded, setIsFolded] = useState(false)
  return (
    <Flex alignItems="flex-start" gap="spacingX4">
      <Flex
        width={px(18)}
        height={px(18)}
        justifyContent="center"
        borderRadius="borderRadiusX5"
        backgroundColor="colorPrimary"
      >
        <Text variant="fontT1_M" color="iconWhite">
          Q
        </Text>
      </Flex>
      <Box flex={1} gap="spacingX3">
        <Pressable
          accessibilityRole="button"
          hitSlop={12}
          aria-expanded={!isFolded}
          onPress={() => setIsFolded(!isFolded)}
        >
          <Flex gap="spacingX4">
            <Text flex={1} variant="fontT3" color="colorTextMain">
              {question}
            </Text>
            <IconFont name={isFolded ? 'Arrowdown' : 'ArrowUp'} size={px(16)} color={colors.colorTextAssist} />
          </Flex>
        </Pressable>
        {!isFolded && (
          <HighlightLinks
            text={answer}
            highlightTerm={jumpText}
            highlightTermUrl={jumpUrl}
            callBack={unlessFastClick(url => url && pageToWebView(url))}
          />
        )}
      </Box>
    </Flex>
  )
}

/**
 * Without questions this yields false, which React renders as nothing, so no empty card with a
 * title appears.
 */
export const InsuranceFaqList = ({ data = [] }: { data?: Faq[] }) =>
  data.length > 0 && (
    <FormCard gap="spacingX6">
      <CardTitle>FAQs</CardTitle>
      {data.map((faq, index) => (
        <Box key={faq.question ?? index} gap="spacingX6">
          {index > 0 && <Separator />}
          <Question faq={faq} />
        </Box>
      ))}
    </FormCard>
  )
