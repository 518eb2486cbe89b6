/*
 * Loads the questions itself and lists them in a card, where a press opens or closes an answer. A
 * failed load shows a line to try again, while a pending load or an empty reply shows nothing. The
 * text of the open question is the only state, so opening one closes the one before.
 */
import { Card } from 'app/components'
import { useLoad } from 'app/request'
import { mediumFont } from 'app/utils'
import { Box, Flex, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { queryBusinessLoanFaq } from '../../api'
import { RetryLine } from '../../form/fields/RetryLine'
import { SvgIcon } from '../../shared/components'

/** Questions and answers. Only one answer is open at a time. */
export function Faq({ onOpen }: { onOpen: () => void }) {
  const { colors } = useTheme()
  const [opened, setOpened] = useState<string>()
  const faq = useLoad(queryBusinessLoanFaq, { keepsFresh: true })

  if (faq.hasFailed) return <RetryLine text="The FAQ could not be loaded." onRetry={faq.reload} />
  // Before the reply arrives there is no data, so the list is empty and nothing is drawn. An entry
  // without an answer is dropped, as it would open to nothing.
  const rows = (faq.data?.data?.faqSections ?? []).filter(section => section?.question && section.answer)
  if (!rows.length) return null

  // `onOpen` is called for opening, not for closing. With A open, a press on B reports it and
  // shows B; a second press on B sets undefined and reports nothing. The text identifies the row,
  // so questions must differ.
  const toggle = (question?: string) => {
    if (question !== opened) onOpen()
    setOpened(question === opened ? undefined : question)
  }
  return (
    <Card gap="spacingX8">
      <Text accessibilityRole="header" color="colorTextMain" style={mediumFont(px(16))}>
        FAQ
      </Text>
      {rows.map(({ question, answer }) => (
        <Box key={question} gap="spacingX4">
          <TouchableOpacity
            hitSlop={px(8)}
            accessibilityRole="button"
            aria-expanded={question === opened}
            onPress={() => toggle(question)}
          >
            <Flex gap="spacingX4" justifyContent="space-between">
              <Text color="colorTextMain" fontSize={px(14)} style={{ flexShrink: 1 }}>
                {question}
              </Text>
              <Box style={{ transform: [{ rotate: question === opened ? '-90deg' : '90deg' }] }}>
                <SvgIcon name="arrowIcon" size={px(16)} color={colors.colorTextAssist} />
              </Box>
            </Flex>
          </TouchableOpacity>
          {question === opened && (
            <Text color="colorTextNormal" fontSize={px(12)} lineHeight={px(18)}>
              {answer}
            </Text>
          )}
        </Box>
      ))}
    </Card>
  )
}
