import { Box, digits, Flex, IconFont, palette, px, Text, useTheme } from 'design-kit'
import { useRef } from 'react'
import { NoticeDialog, type NoticeHandle, type NoticeRef } from '../../../components/NoticeDialog'
import { Field, SelectField } from '../../components/fields'
import { pickFutureDate } from '../../pickDate'
import { type CardInput, cardErrorsOf } from '../binding'

const CardBack = () => (
  <Box
    alignSelf="center"
    marginTop="spacingX8"
    borderRadius="borderRadiusX4"
    style={{ width: px(160), height: px(80), backgroundColor: '#5B6B8C' }}
  >
    <Box marginTop="spacingX5" style={{ height: px(16), backgroundColor: palette.navy }} />
    <Box margin="spacingX6" alignItems="flex-end" style={{ backgroundColor: '#E9ECF2' }}>
      <Text
        variant="fontT2_M"
        paddingHorizontal="spacingX3"
        style={{ color: palette.navy, borderWidth: 2, borderColor: palette.red }}
      >
        123
      </Text>
    </Box>
  </Box>
)

const CvvHelpDialog = ({ ref }: { ref: NoticeRef }) => (
  <NoticeDialog
    ref={ref}
    title="How can I get CVV?"
    content={
      <>
        <Text variant="fontT3" color="colorTextNormal" textAlign="center" marginTop="spacingX4">
          Check the 3-digit number on the back of your card.
        </Text>
        <CardBack />
      </>
    }
    confirmBtnText="Ok"
  />
)

interface CardFieldsProps {
  card: CardInput
  showsErrors: boolean
  /** The back-end's error for the number. */
  numberError?: string
  onChange: (changes: Partial<CardInput>) => void
}

const SECRET = { inputType: 'password', keyboardType: 'numeric', autoComplete: 'off', allowClear: false } as const

export function CardFields({ card, showsErrors, numberError, onChange }: CardFieldsProps) {
  const { colors } = useTheme()
  const help = useRef<NoticeHandle>(null)
  const errors = showsErrors ? cardErrorsOf(card) : undefined

  async function pickDate() {
    const date = await pickFutureDate('showDatePicker')
    if (date) onChange({ expiry: date.format('M/YYYY') })
  }

  return (
    <>
      <Field
        label="Card Number"
        placeholder="16 to 19 digits"
        keyboardType="numeric"
        accept={digits(19)}
        value={card.bankCardNo}
        error={errors?.bankCardNo || numberError}
        onChangeText={bankCardNo => onChange({ bankCardNo })}
      />
      <Flex gap="spacingX8" alignItems="flex-start">
        <Flex.Item>
          <SelectField
            label="Expiry Date"
            placeholder="MM/YYYY"
            value={card.expiry}
            error={errors?.expiry}
            onPress={() => void pickDate()}
          />
        </Flex.Item>
        <Flex.Item>
          <Field
            {...SECRET}
            label="CVV"
            placeholder="3 digits"
            accept={digits(3)}
            value={card.payerCardCvv}
            error={errors?.payerCardCvv}
            addonInputAfter={
              <IconFont
                name="questionCircle"
                size={px(18)}
                color={colors.colorTextAssist}
                accessibilityLabel="What is CVV?"
                onPress={() => help.current?.show()}
              />
            }
            onChangeText={payerCardCvv => onChange({ payerCardCvv })}
          />
          <CvvHelpDialog ref={help} />
        </Flex.Item>
      </Flex>
      {card.payerCardPin !== undefined && (
        <Field
          {...SECRET}
          label="Card PIN"
          placeholder="4 digits"
          accept={digits(4)}
          value={card.payerCardPin}
          error={errors?.payerCardPin}
          onChangeText={payerCardPin => onChange({ payerCardPin })}
        />
      )}
    </>
  )
}
