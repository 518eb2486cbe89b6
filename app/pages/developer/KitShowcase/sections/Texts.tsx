import { Button, useTheme } from 'design-kit'
import { RichTextRenderer, useWhatsApp } from '../../../../components'
import { fontFamilyStyle } from '../../../../utils'
import { Specimen } from '../Specimen'

const FLOWING =
  'Your offer stands until <span style="color: #FF9900; font-weight: 700">12 May</span>.<br>' +
  'Call <a href="tel:07001234567">0700 123 4567</a> or read <a href="https://kovalo.example/help">how it works</a>.'
const BOXED =
  '<span style="background: linear-gradient(90deg, #6A35FF, #B79BFF); color: #FFFFFF; padding: 4px; border-radius: 4px">New</span>' +
  ' Save <span style="font-size: 20px; color: #1BC286">₦500</span> a day'

export function Texts() {
  const { colors } = useTheme()
  const { sendMessage, isLoading } = useWhatsApp()
  const textStyle = [fontFamilyStyle.fontFamily, { color: colors.colorTextMain, lineHeight: 22 }]
  return (
    <>
      <Specimen title="RichTextRenderer: a flowing text, a row with boxes">
        <RichTextRenderer htmlContent={FLOWING} textStyle={textStyle} linkStyle={{ color: colors.colorLink }} />
        <RichTextRenderer htmlContent={BOXED} textStyle={textStyle} />
      </Specimen>
      <Specimen title="useWhatsApp" inRow>
        <Button
          size="large"
          type="secondary"
          title="Write to us"
          loading={isLoading}
          onPress={() => sendMessage('+2348031647725', 'Hello').catch(() => {})}
        />
      </Specimen>
    </>
  )
}
