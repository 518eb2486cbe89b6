import serviceInstance from 'app/request'

interface PrivateFile {
  bucketName: string
  contentType: string
  /** How long the link works. */
  expiration: number
  filePath: string
}

/** Gives a link under which a private file can be downloaded for a while. */
export const convertPrivateLink = ({ baseUrl, data }: { baseUrl: string; data: PrivateFile }) =>
  serviceInstance<string>({ baseURL: baseUrl, url: '/obs/generatePresignedUrlForDownload', method: 'post', data })
