import { compressBase64Image } from '../../core/utils/device';

/** The client's picture is kept on the device, so it is kept small. */
export async function withSmallPicture<Client extends { UserImage?: string | null }>(client: Client | null | undefined) {
  const UserImage = client?.UserImage ? await compressBase64Image(client.UserImage) : '';
  return { ...client, UserImage } as Client;
}
