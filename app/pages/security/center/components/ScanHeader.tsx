/*
 * Shows a scan at the top of the home, first as it runs and then with its outcome. All data comes
 * from the scan that is passed in: while it is detecting, the names of the areas scroll by, and
 * afterwards Outcome shows either the grade or an offer to retry. The only state here is the
 * number of dots in the title.
 */
import type { Navigation } from 'app/bridge'
import { SOMETHING_WRONG } from 'app/request'
import { isFastClick, mediumFont, useInterval } from 'app/utils'
import { Box, Button, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { getResultStatus, type ResultStatus, type SecurityCheckBanner } from '../../model'
import { GRADES } from '../grades'
import type { useScan } from '../useScan'
import { GradeIcon, ShieldAnimation, VerdictPicture } from './pictures'
import { RowWindow } from './RowWindow'

type ScanHeaderProps = { navigation: Navigation; scan: ReturnType<typeof useScan> }

/** The top of the home: the running scan, then its grade. A failed scan has no grade. */
export function ScanHeader({ navigation, scan: { isDetecting, areas, hasFailed, result, reload } }: ScanHeaderProps) {
  // The failure is checked first because a missing result would be graded as a pass.
  const status = hasFailed ? undefined : getResultStatus(result)
  return (
    <Box height={px(162)} justifyContent="center">
      <Box position="absolute" right={0}>
        {isDetecting ? <ShieldAnimation size={150} /> : <VerdictPicture status={status} />}
      </Box>
      <Box width={px(210)} marginLeft="spacingX8">
        {isDetecting ? (
          <Detecting areas={areas} />
        ) : status ? (
          <Outcome
            status={status}
            title={result?.banner?.title || GRADES[status].title}
            content={result?.banner?.content || GRADES[status].content}
            button={result?.banner?.button || GRADES[status].button}
            onPress={() => navigation.navigate('SecurityCheck')}
          />
        ) : (
          <Outcome title="Security Check" content={SOMETHING_WRONG} button="Retry" onPress={reload} />
        )}
      </Box>
    </Box>
  )
}

function DetectingTitle() {
  const [dots, setDots] = useState(1)
  // The dots go 1, 2, 3 and back to 1, as 3 % 3 + 1 is 1.
  useInterval(() => setDots((dots % 3) + 1), 400)
  return (
    <Text color="colorTextMain" marginBottom="spacingX6" style={mediumFont(px(20))}>
      Under Detection{'.'.repeat(dots)}
    </Text>
  )
}

/**
 * Keeps the two latest areas in view: with 5 areas the top row is 3. With fewer than two the index
 * is negative, which RowWindow raises to 0. The rows must be as high as the rowHeight given, since
 * RowWindow multiplies by it to scroll.
 */
function Detecting({ areas }: { areas: string[] }) {
  const { colors } = useTheme()
  return (
    <>
      <DetectingTitle />
      <RowWindow rowHeight={px(26)} rowsInView={2} firstRow={areas.length - 2}>
        {areas.map(area => (
          <Flex key={area} height={px(26)} gap="spacingX3">
            <IconFont name="confirm" size={px(16)} color={colors.colorSuccess} />
            <Text variant="fontT3" color="colorTextNormal" numberOfLines={1}>
              {area}
            </Text>
          </Flex>
        ))}
      </RowWindow>
    </>
  )
}

/**
 * Without a status, as after a failed scan, the title stands without a grade icon.
 */
type OutcomeProps = SecurityCheckBanner & { status?: ResultStatus; onPress: () => void }

function Outcome({ status, title, content, button, onPress }: OutcomeProps) {
  const { colorSuccess } = useTheme().colors
  return (
    <>
      <Flex gap="spacingX2">
        {status && <GradeIcon status={status} />}
        <Text color="colorTextMain" numberOfLines={2} flexShrink={1} style={mediumFont(px(18))}>
          {title}
        </Text>
      </Flex>
      <Text variant="fontT2" color="colorTextNormal" numberOfLines={3} marginTop="spacingX4" lineHeight={px(17)}>
        {content}
      </Text>
      <Button
        size="middle"
        title={button}
        marginTop="spacingX7"
        style={{ backgroundColor: colorSuccess, borderColor: colorSuccess }}
        onPress={() => !isFastClick() && onPress()}
      />
    </>
  )
}
