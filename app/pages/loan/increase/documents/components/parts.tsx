/*
 * Holds the building blocks of the document pages: the file upload, plain text and a drawn sample
 * of a document. `Files` sets its defaults before spreading the props, so a caller can override
 * the padding or the number of files. `Sample` draws its heading and then one `Line` per entry,
 * whose form decides how it looks.
 */
import { Card } from 'app/components'
import { Box, Flex, px, Text } from 'design-kit'
import { type FilesOwner, FileUpload, type FileUploadOptions } from '../../../components/FileUpload'
import { useLoanAccent } from '../../../components/LoanButton'
import { withOpacity } from '../../model'
import { type DocumentPage, MAX_FILES, type SampleLine } from '../constants'

/** For within a card. */
export const Files = (props: Partial<FileUploadOptions> & FilesOwner) => (
  <FileUpload maxNums={MAX_FILES} paddingHorizontal={0} paddingTop={0} paddingBottom={0} {...props} />
)

/**
 * Line breaks in `text` are kept, so a numbered list can come as one string joined with "\n".
 */
export const Lines = ({ text }: { text: string }) => (
  <Text variant="fontT2" color="colorTextNormal" lineHeight={px(20)}>
    {text}
  </Text>
)

function Line({ line }: { line: SampleLine }) {
  if (line === 'rule') return <Box height={1} opacity={0.25} backgroundColor="colorTextAssist" />
  // A number is a bar's width in percent: 60 draws a grey bar across 60% of the sample, standing
  // in for text.
  if (typeof line === 'number') {
    return (
      <Box
        width={`${line}%`}
        height={px(6)}
        opacity={0.25}
        borderRadius="borderRadiusX2"
        backgroundColor="colorTextAssist"
      />
    )
  }
  // What remains is a row of label and value, set stronger when `isTotal` is true. The texts serve
  // as keys, so the two have to differ within a row.
  const [label, value, isTotal] = line
  return (
    <Flex justifyContent="space-between">
      {[label, value].map(text => (
        <Text
          key={text}
          variant={isTotal ? 'fontT2_M' : 'fontT2'}
          color={isTotal ? 'colorTextMain' : 'colorTextNormal'}
        >
          {text}
        </Text>
      ))}
    </Flex>
  )
}

/** Shows an example of the document. */
export function Sample({ title, heading, lines }: NonNullable<DocumentPage['sample']>) {
  const accent = useLoanAccent()
  return (
    <Card gap="spacingX6" title={title}>
      <Box
        padding="spacingX8"
        gap="spacingX4"
        borderRadius="borderRadiusX4"
        style={{ backgroundColor: withOpacity(accent, 0.08) }}
      >
        <Text variant="fontT3_M" color="colorTextMain" textAlign="center">
          {heading}
        </Text>
        {Object.entries(lines).map(([place, line]) => (
          <Line key={place} line={line} />
        ))}
      </Box>
    </Card>
  )
}
