/*
 * Two presentational pieces without state of their own: a row for a bank account, and a set of
 * tabs whose selection is held by the parent. The row puts empty text where the account lacks a
 * name or number and gives the picture a fallback icon.
 */
import { LoadWithDefaultImage } from 'app/components'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { Pressable } from 'react-native'
import type { DebitAccount } from '../../../api/autoRepaymentService'
import { Heading } from '../../components/parts'

/** A bank account that repayments are debited from. */
export function AccountRow({ account: { icon, accountName = '', accountNo = '' } }: { account: DebitAccount }) {
  // The image below is keyed by its address, so a changed icon mounts a new image instead of
  // reusing the state of the old one. Of the account number just the last four characters appear;
  // a shorter number shows in full.
  const { colors } = useTheme()
  return (
    <Flex gap="spacingX4">
      <LoadWithDefaultImage
        key={icon}
        source={{ uri: icon }}
        fallback={<IconFont name="Logo" size={px(32)} color={colors.colorTextDisable} />}
        style={{ width: px(32), height: px(32), borderRadius: px(16) }}
      />
      <Heading flex={1}>
        {accountName} **** {accountNo.slice(-4)}
      </Heading>
      <Flex
        width={px(64)}
        height={px(16)}
        justifyContent="center"
        gap="spacingX1"
        borderRadius="borderRadiusX4"
        backgroundColor="colorSuccessBackground"
      >
        <IconFont name="Security" size={px(10)} color={colors.colorSuccess} />
        <Text variant="fontT1" color="colorSuccess">
          Verified
        </Text>
      </Flex>
    </Flex>
  )
}

/** Two labels side by side; one is selected. */
export const TabLabels = ({
  labels,
  chosen,
  onChoose,
}: {
  /**
   * The texts double as keys, so they must differ.
   */
  labels: string[]
  chosen: number
  /**
   * Pressing the selected tab calls this too, so the handler must tolerate the present index.
   */
  onChoose: (index: number) => void
}) => (
  <Flex role="tablist" justifyContent="center" gap="spacingX4">
    {labels.map((label, index) => (
      <Pressable key={label} accessibilityRole="tab" aria-selected={index === chosen} onPress={() => onChoose(index)}>
        <Box
          width={px(144)}
          height={px(28)}
          alignItems="center"
          justifyContent="center"
          borderRadius="borderRadiusX8"
          borderWidth={index === chosen ? 0 : 0.5}
          borderColor="colorSeparateLine"
          backgroundColor={index === chosen ? 'colorPrimarySecondary' : 'white'}
        >
          <Heading size={12} color={index === chosen ? 'colorPrimary' : 'colorTextMain'}>
            {label}
          </Heading>
        </Box>
      </Pressable>
    ))}
  </Flex>
)
