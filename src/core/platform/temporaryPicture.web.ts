/** Puts a picture where the image library reads it. Gives its address. */
export const writePicture = async (base64: string) => `data:image/jpeg;base64,${base64}`;

export const removePicture = (uri: string) => URL.revokeObjectURL(uri);
