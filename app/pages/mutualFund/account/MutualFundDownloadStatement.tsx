/*
 * Lets the member pick an email, a period and the funds for a mutual fund statement. The email and
 * the funds on offer arrive as route parameters, so nothing is loaded here. The shared form calls
 * `submit`, which rejects unless the reply reports success, and then moves on to the result page
 * with the email.
 */
import type { Navigation } from 'app/bridge'
import { FormCard, SectionTitle, StatementForm, type StatementRequest } from 'app/components/savings'
import { amountFmt, formatLocalTime } from 'app/utils'
import { Box, Flex, IconFont, px, Text, TextLink, useTheme } from 'design-kit'
import { useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { FIRST_FUND_DAY } from '../constants'
import { downloadStatementSubmit, type StatementOptions } from './service'

interface Props {
  navigation: Navigation
  route: { params?: { initData?: StatementOptions } }
}

/**
 * Turns an empty text into undefined, so a date that cannot be given is left undefined and not
 * sent as ''.
 */
const dayOf = (time?: number) => formatLocalTime(time, 'YYYY-MM-DD') || undefined

export default function MutualFundDownloadStatement({ navigation, route }: Props) {
  // Without `initData` there are no funds to choose, `fundCodes` is empty and `isReady` stays
  // false.
  const { email: knownEmail, fundOptions = [] } = route.params?.initData ?? {}
  const { colors } = useTheme()
  // Holds the deselected codes, so every fund starts out chosen. With A, B and C on offer and B in
  // here, `fundCodes` is A and C. A single code in here makes the link read 'Select All', and
  // pressing it empties the list.
  const [leftOut, setLeftOut] = useState<string[]>([])
  // `flatMap` with `[]` drops the funds that have no code, so 'Deselect All' and the request
  // contain real codes only.
  const codes = fundOptions.flatMap(({ fundCode }) => fundCode ?? [])
  const fundCodes = codes.filter(code => !leftOut.includes(code))

  const toggle = (code: string) =>
    setLeftOut(leftOut.includes(code) ? leftOut.filter(other => other !== code) : [...leftOut, code])

  async function submit({ email, period, startTime, endTime }: StatementRequest<'inception'>) {
    // Any period other than 'inception' is sent as 2.
    const periodType = period === 'inception' ? 1 : 2
    // `as const` keeps the type of `periodType` at 1 or 2, where a plain object would widen it to
    // number.
    const body = { email, periodType, startDate: dayOf(startTime), endDate: dayOf(endTime), fundCodes } as const
    const { data, respMsg } = await downloadStatementSubmit(body)
    // A request can go through and still not be accepted. The rejection keeps the form from
    // treating it as sent, and carries `respMsg` as a refused reply does.
    if (!data?.success) await Promise.reject({ respMsg: respMsg || 'Failed to submit request' })
  }

  return (
    <StatementForm
      navigation={navigation}
      product="mutual funds"
      knownEmail={knownEmail}
      periods={[{ key: 'inception', label: 'Since Inception' }]}
      firstTime={FIRST_FUND_DAY}
      isReady={fundCodes.length > 0}
      submit={submit}
      onSent={email => navigation.replace('MutualFundDownloadStatementResult', { email })}
    >
      <Flex justifyContent="space-between" marginTop="spacingX8">
        <SectionTitle>Funds</SectionTitle>
        <TextLink
          color="colorPrimary"
          fontSize={px(13)}
          accessibilityRole="button"
          onPress={() => setLeftOut(leftOut.length ? [] : codes)}
        >
          {leftOut.length ? 'Select All' : 'Deselect All'}
        </TextLink>
      </Flex>
      <FormCard paddingVertical="spacingX2">
        {fundOptions.map(({ fundCode = '', fundName, balance }, index) => {
          const isChosen = fundCodes.includes(fundCode)
          return (
            <TouchableOpacity
              key={fundCode}
              accessibilityRole="checkbox"
              aria-checked={isChosen}
              onPress={() => toggle(fundCode)}
              style={[styles.fund, index > 0 && { borderTopWidth: 1, borderColor: colors.colorSeparateLine }]}
            >
              <Box flex={1} gap="spacingX2">
                <Text variant="fontT2" color="colorTextMain">
                  {fundName}
                </Text>
                <Text variant="fontT2" color="colorTextAssist">
                  {amountFmt(balance)}
                </Text>
              </Box>
              <IconFont
                name={isChosen ? 'CheckboxFill' : 'CheckboxOutline'}
                size={px(20)}
                color={isChosen ? colors.colorPrimary : colors.colorTextDisable}
              />
            </TouchableOpacity>
          )
        })}
      </FormCard>
    </StatementForm>
  )
}

const styles = StyleSheet.create({ fund: { flexDirection: 'row', alignItems: 'center', paddingVertical: px(12) } })
